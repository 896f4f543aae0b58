# A piece of the school's kitchen.
Piece : ui/event_piece size=(163,330)
  Icon size=(140,190)
  Price size=(154,84)
