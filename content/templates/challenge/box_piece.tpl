# Something that can lie in the box of the day, and how many of it the player has.
BoxPiece : houses/stock_cell
  + UIHouseDecorCell anchorAlert=none
