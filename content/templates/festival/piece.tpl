# A piece for the festival's room.
Piece : house/decor_cell size=(190,340)
  Hearts inactive
