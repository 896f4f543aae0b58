# The last garden of a chapter, from which the bears move to the next one.
Garden : renovation/map_cell
  Sign
    + Image sprite=ui/card@sun
