# A pattern among what is spare, on the same blue paper as at home.
Cell : gear/select_cell
  + Image sprite=ui/card@wallsea
