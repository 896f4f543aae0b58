# A piece that the daily box can contain, and how many of it the player has.
BoxPiece : houses/stock_cell
  + UIHouseDecorCell anchorAlert=none
