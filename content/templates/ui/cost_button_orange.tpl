# A price button for an unusually high price.
Cost : ui/cost_button
  + Image sprite=ui/btn_orange
  Text
    + Label style=button_orange
