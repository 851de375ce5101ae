-- Campaigns for the fans.
icon("💌", rose) -- mail
icon("🗞️", silver) -- newsletter
icon("✍️", sand) -- autographs
icon("🍕", peach) -- club evening
icon("🚪", mint) -- open day
icon("🎉", lilac) -- festival
