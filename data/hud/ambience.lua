-- What one hears and sees of the world around a building.
object "Music" { musicScript { musicList = songs } }
object "Telephone" { ambienceSoundScript { sound = "SoundAmbiencePhone" } }
object "Birds" { ambienceSoundScript { sound = "SoundAmbienceBird" } }

object "Rain" { active = false, Particles { kind = "Rain" } }
object "Snow" { active = false, Particles { kind = "Snow" } }
main { mainScript { matMisc = { "grass", "pavement", "foliage" } } }
