# For refusing or deleting something.
Button : ui/button
  + Image sprite=ui/btn_red
  Label
    Text
      + Label style=button_coral
