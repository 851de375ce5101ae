-- Marketing campaigns.
icon("📄", silver) -- flyers
icon("📰", sand) -- magazines
icon("📻", peach) -- radio
icon("🪧", mint) -- posters
icon("📺", sky) -- television
icon("🌍", lilac) -- worldwide
