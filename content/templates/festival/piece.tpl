# A piece for the festival's room.
Piece : houses/decor_cell size=(190,340)
  Hearts inactive
