-- Every sound but the music. The words of a tone are explained in src/engine/sound/tone.hpp.
-- All sounds come out equally loud; `volume` makes a sound quieter than the others, `loop` is its length in
-- seconds if it goes round and round.

local bell = { ratio = 3.5, depth = 1.2, dull = 0.15, length = 0.5, fade = 0.9, room = 0.15 }
local wood = { ratio = 4, depth = 0.9, dull = 0.03, length = 0.25, fade = 0.35, room = 0.12 }
local horn = { wave = "saw", attack = 0.03, release = 0.15, dark = 1800, darkEnd = 1100, spread = 9, room = 0.25 }

local function melody(instrument, step, ...)
  local tones = {}
  for i, pitch in ipairs({ ... }) do
    tones[i] = tone { instrument, at = (i - 1) * step, pitch = pitch }
  end
  return table.unpack(tones)
end

-- ---- Hands and buttons

sound { "Blob", volume = 0.5,
  tone { pitch = 560, slide = 380, length = 0.03, release = 0.03 },
  tone { wave = "noise", dark = 3000, length = 0.004, release = 0.01, volume = 0.25 },
}

sound { "SoundGrabChar", volume = 0.6,
  tone { wave = "triangle", pitch = "G4", slide = "D5", length = 0.09, attack = 0.01, release = 0.05, dark = 2200 },
}

sound { "SoundBuild", volume = 0.9,
  tone { pitch = 190, slide = 120, length = 0.06, fade = 0.15, volume = 1.2, room = 0.1 },
  tone { wave = "noise", dark = 2600, thin = 300, length = 0.02, release = 0.04, volume = 0.5, room = 0.2 },
  tone { at = 0.13, pitch = 210, slide = 130, length = 0.06, fade = 0.15, room = 0.1 },
  tone { at = 0.13, wave = "noise", dark = 2600, thin = 300, length = 0.02, release = 0.04, volume = 0.4, room = 0.2 },
  tone { at = 0.30, pitch = 240, slide = 150, length = 0.08, fade = 0.25, volume = 1.4, room = 0.15 },
  tone { at = 0.30, wave = "noise", dark = 3200, thin = 300, length = 0.03, release = 0.06, volume = 0.6, room = 0.2 },
}

sound { "SoundRemoveRoom", volume = 0.8,
  tone { wave = "noise", dark = 1800, darkEnd = 250, length = 0.5, attack = 0.01, release = 0.4, room = 0.2 },
  tone { pitch = 110, slide = 60, length = 0.15, fade = 0.4, volume = 1.2 },
  tone { at = 0.17, pitch = 90, slide = 55, length = 0.15, fade = 0.35, volume = 0.9 },
  tone { at = 0.34, pitch = 120, slide = 65, length = 0.12, fade = 0.3, volume = 0.6 },
}

-- ---- The business

sound { "SoundCoin", volume = 0.7,
  tone { bell, pitch = "B5", length = 0.07, fade = 0.5 },
  tone { bell, at = 0.07, pitch = "E6", fade = 0.7 },
}

sound { "SoundFanfare", volume = 0.9,
  tone { horn, at = 0.33, pitch = "C5", length = 0.5, release = 0.4 },
  tone { horn, at = 0.33, pitch = "E4", length = 0.5, release = 0.4, volume = 0.7 },
  tone { horn, at = 0.33, pitch = "G4", length = 0.5, release = 0.4, volume = 0.7 },
  tone { bell, at = 0.33, pitch = "C6", volume = 0.4 },
  tone { bell, at = 0.45, pitch = "G6", volume = 0.25 },
  melody(horn, 0.11, "C4", "E4", "G4"),
}

sound { "SoundFreischaltung", volume = 0.8, melody(bell, 0.08, "G5", "C6", "D6", "G6") }
sound { "SoundXP", volume = 0.7, melody(bell, 0.06, "E5", "A5", "E6") }
sound { "SoundGameRemove", volume = 0.7, melody({ horn, length = 0.16, dark = 1200 }, 0.2, "E4", "C4", "A3") }
sound { "SoundNachricht", volume = 0.6, melody(wood, 0.1, "E5", "A5") }
sound { "SoundMitarbeiterHinweis", volume = 0.6, melody(wood, 0.09, "G4", "E5", "C5") }

-- A busy studio plays these two several times a second: they must never get in the way.
sound { "SoundGamePoint", volume = 0.35, tone { wood, pitch = "A5", length = 0.06, fade = 0.12, room = 0 } }
sound { "SoundBug", volume = 0.35,
  tone { wave = "square", pitch = 150, slide = 105, length = 0.07, release = 0.04, dark = 900 },
}

-- ---- People and their things

sound { "SoundDrink", volume = 0.6,
  tone { pitch = 260, slide = 520, length = 0.07, attack = 0.015, release = 0.03 },
  tone { at = 0.19, pitch = 290, slide = 600, length = 0.07, attack = 0.015, release = 0.03 },
  tone { at = 0.38, pitch = 250, slide = 480, length = 0.08, attack = 0.015, release = 0.04 },
}

sound { "SoundWC", volume = 0.6,
  tone { wave = "noise", dark = 900, darkEnd = 2600, ring = 0.4, thin = 200, attack = 0.15, length = 1.1, release = 1.2 },
  tone { at = 0.9, wave = "noise", dark = 700, darkEnd = 300, ring = 0.75, attack = 0.4, length = 0.9, release = 0.7 },
  tone { at = 1.9, pitch = 180, slide = 330, length = 0.12, attack = 0.03, release = 0.06, volume = 0.3 },
  tone { at = 2.15, pitch = 200, slide = 390, length = 0.1, attack = 0.03, release = 0.06, volume = 0.2 },
}

sound { "SoundTeleport", volume = 0.6,
  tone { wave = "noise", dark = 500, darkEnd = 4500, thin = 300, attack = 0.08, length = 0.18, release = 0.15, volume = 0.6 },
  tone { pitch = "C5", slide = "C6", length = 0.2, attack = 0.03, release = 0.1, shake = 40, speed = 18, room = 0.3 },
}

do -- a stamping press with a motor behind it
  local press = { 0, 0.5, 1, 1.5 }
  local tones = {
    tone { wave = "saw", pitch = 55, dark = 240, attack = 0.2, length = 2, release = 0.2, spread = 6, volume = 0.35 },
  }
  for i, at in ipairs(press) do
    tones[#tones + 1] = tone { at = at, pitch = 130, slide = 85, length = 0.05, fade = 0.16, volume = 0.8 }
    tones[#tones + 1] = tone { at = at + 0.25, wave = "noise", dark = 3000, thin = 900, attack = 0.02, length = 0.06,
      release = 0.12, volume = i % 2 == 0 and 0.16 or 0.1 }
  end
  sound { "SoundProduktion", volume = 0.5, loop = 2, table.unpack(tones) }
end

do -- a game of its own time, heard from across the room
  local tune = { "C5", "E5", "G5", "E5", "A5", "G5", "E5", "C5", "D5", "F5", "A5", "F5", "G5", "B5", "D6", "B5" }
  local bass = { "C3", "A2", "F3", "G2" }
  local chip = { wave = "square", length = 0.1, release = 0.03, dark = 1700, thin = 250 }
  local tones = {}
  for round = 0, 1 do
    for i, pitch in ipairs(tune) do
      if round == 0 or i % 4 ~= 0 then
        tones[#tones + 1] = tone { chip, at = round * 2.56 + (i - 1) * 0.16, pitch = pitch }
      end
    end
    for i, pitch in ipairs(bass) do
      tones[#tones + 1] = tone { chip, wave = "triangle", at = round * 2.56 + (i - 1) * 0.64, pitch = pitch, length = 0.5 }
    end
  end
  sound { "SoundArcade", volume = 0.3, loop = 5.12, table.unpack(tones) }
end

do -- bubbles in the aquarium
  local tones = {}
  for i, pitch in ipairs { 520, 700, 430, 610, 780, 480, 660 } do
    tones[i] = tone { at = i * 0.43 + i % 3 * 0.09, pitch = pitch, slide = pitch * 1.6, length = 0.05, fade = 0.08, room = 0.3 }
  end
  sound { "SoundAquarium", volume = 0.1, loop = 3.4, table.unpack(tones) }
end

-- ---- Around the house

do -- an old telephone, two rings
  local tones = {}
  for ring = 0, 1 do
    for beat = 0, 13 do
      tones[#tones + 1] = tone { bell, at = ring * 1.6 + beat * 0.06, pitch = beat % 2 == 0 and "E6" or "G6",
        length = 0.05, fade = 0.35, dark = 3500 }
    end
  end
  sound { "SoundAmbiencePhone", volume = 0.35, table.unpack(tones) }
end

do -- two birds that answer each other
  local function call(at, pan, low, high, times)
    local tones = {}
    for i = 0, times - 1 do
      tones[#tones + 1] = tone { at = at + i * 0.13, pitch = low, slide = high, length = 0.06, attack = 0.02,
        release = 0.03, shake = 60, speed = 30, pan = pan, room = 0.3, volume = 1 - i * 0.1 }
    end
    return tones
  end
  local tones = call(0, -0.6, 3100, 4200, 3)
  for _, answer in ipairs { call(0.75, 0.5, 3900, 2900, 4), call(1.6, -0.6, 3200, 4400, 2) } do
    table.move(answer, 1, #answer, #tones + 1, tones)
  end
  sound { "SoundAmbienceBird", volume = 0.3, table.unpack(tones) }
end

do -- steady rain, and single drops on the window sill
  local tones = {
    tone { wave = "noise", dark = 5200, thin = 700, attack = 1, length = 8, release = 1, pan = -0.6 },
    tone { wave = "noise", dark = 4700, thin = 600, attack = 1, length = 8, release = 1, pan = 0.6 },
    tone { wave = "noise", dark = 380, attack = 1, length = 8, release = 1, volume = 0.5 },
  }
  for i = 0, 39 do
    tones[#tones + 1] = tone { at = (i * 3.37) % 8, pitch = 900 + (i * 577) % 1400, length = 0.01, fade = 0.04,
      pan = (i * 7 % 20) / 10 - 1, volume = 0.25 + (i * 3 % 5) / 20, room = 0.2 }
  end
  sound { "SoundRain", volume = 0.4, loop = 8, table.unpack(tones) }
end

-- ---- The start-up pictures

sound { "SoundLogo", volume = 0.7, melody(bell, 0.08, "A5", "C6", "G6") }
