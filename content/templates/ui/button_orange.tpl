# To spend something, or for more than usual.
Button : ui/button
  + Image sprite=ui/btn_orange
  Label
    Text
      + Label style=button_orange
