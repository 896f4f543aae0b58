# A piece of decor in a house; its look is made from the piece's own template.
Piece
  + HouseDecorContainer
