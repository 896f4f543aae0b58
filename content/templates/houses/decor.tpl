# The usual view of a piece: one sprite that can be clicked and dragged.
Decor
  + SortingGroup
  + HouseDecorSprite selectableObj=@ spriteRndr=@Picture sortingGroup=@ childContainer=@On
  + SelectableObject
  + BoxCollider
  Picture
    + SpriteRenderer
    + Obstacle enabled=false picture=@:SpriteRenderer depth=0.16
  On
