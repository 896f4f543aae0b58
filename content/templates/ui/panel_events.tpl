# Events, races and guests for a while: denim, flags on the paper.
Panel : ui/panel
  + Image sprite=ui/panel@denim
  Paper
    + Image sprite=ui/paper_flags color=#5C7FB81C
  Ribbon
    + Image sprite=ui/ribbon@coral
