# A piece of the school's furniture, for sale.
Piece : ui/event_piece size=(304,234)
  Piece
    Icon pos=(0,-18) size=(250,118)
  Price pos=(0,14) size=(196,78)
  Done pos=(0,14) size=(76,76)
