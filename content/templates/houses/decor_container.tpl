# A piece of decor in a house. The view comes from the piece's own template.
Piece
  + HouseDecorContainer
