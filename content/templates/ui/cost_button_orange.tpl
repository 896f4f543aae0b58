# A price for more than usual.
Cost : ui/cost_button
  + Image sprite=ui/btn_orange
  Text
    + Label style=button_orange
