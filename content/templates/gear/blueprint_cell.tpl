# A pattern: blue paper in place of the card.
Cell : gear/cell
  + Image sprite=ui/card color=#BCD6F2
