-- Every platform begins as this one; data/Text/Platforms.txt says what becomes of it.
template "Platform" { object "Platform" { tag = "Platform", platformScript {} } }
main { mainScript { prefabsPlatforms = { "Platform" } } }
