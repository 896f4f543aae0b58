# Something that can lie in the box of the day.
BoxPiece : houses/stock_cell
  Count inactive
