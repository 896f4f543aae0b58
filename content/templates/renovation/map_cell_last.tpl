# The last garden of a chapter: from here everybody moves.
Garden : renovation/map_cell
  Disc
    + Image sprite=ui/round@sun
