main { refusalScript {} }

panel "Error" {
    title = "That won't work", states = {}, errorScript {}, width = 560,
    row { gap = 20, align = "middle", picture { "Setup/no", width = 72, height = 72 }, label { name = "Text", grow = 1 } },
    buttons { button { "OK", "OK", backkey() } },
}
