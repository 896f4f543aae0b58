# To say no, or to take something away.
Button : ui/button
  + Image sprite=ui/btn_red
  Label
    Text
      + Label style=button_coral
