# For spending something, or an unusually high price.
Button : ui/button
  + Image sprite=ui/btn_orange
  Label
    Text
      + Label style=button_orange
