# A piece for the festival's room.
Piece : house/decor_cell size=(206,340)
  Hearts inactive
