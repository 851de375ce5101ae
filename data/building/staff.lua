main { walkwaysScript {} }
