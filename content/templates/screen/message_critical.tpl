# The message for an error.
Critical : screen/message
  Pill
    + Image sprite=ui/btn_red
