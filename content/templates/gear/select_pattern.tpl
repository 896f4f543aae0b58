# A pattern in the list of spare gear, on blue paper as in the main list.
Cell : gear/select_cell
  + Image sprite=ui/card@wallsea
