# Something went wrong.
Critical : screen/message
  Pill
    + Image sprite=ui/btn_red
