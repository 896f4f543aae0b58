# The garden: green felt, leaves on the paper.
Panel : ui/panel
  + Image sprite=ui/panel@moss
  Paper
    + Image sprite=ui/paper_leaves color=#6FA35A22
  Ribbon
    + Image sprite=ui/ribbon@coral
