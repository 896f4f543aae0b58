# The usual look of a piece: one picture that can be tapped and moved.
Decor
  + SortingGroup
  + HouseDecorSprite selectableObj=@ spriteRndr=@Picture sortingGroup=@ childContainer=@On
  + SelectableObject
  + BoxCollider
  Picture
    + SpriteRenderer
    + Obstacle enabled=false picture=@:SpriteRenderer depth=0.16
  On
