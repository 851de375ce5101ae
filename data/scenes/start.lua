-- What opens first: it only leads to the title.
object "Start" { splashScript {} }
