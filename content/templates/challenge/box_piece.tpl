# Something that can lie in the box of the day.
BoxPiece : house/stock_cell
  Count inactive
