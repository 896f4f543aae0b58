# The shop and all that is bought: coral felt, buttons on the paper.
Panel : ui/panel
  + Image sprite=ui/panel@coral
  Paper
    + Image sprite=ui/paper_buttons color=#EE7C5E1C
  Ribbon
    + Image sprite=ui/ribbon@teal
