# The last garden of a chapter: from here everybody moves.
Garden : renovation/map_cell
  Sign
    + Image sprite=ui/card@sun
