# The yard by the sea: the places of the lantern yard on another ground.
Yard : yard/lantern
  High
    + SpriteRenderer color=#4FB4E0
  Meadow
    + SpriteRenderer sprite=yard/shore
  Left1
    + SpriteRenderer sprite=yard/shore_side
  Left2
    + SpriteRenderer sprite=yard/shore_side
  Right1
    + SpriteRenderer sprite=yard/shore_side
  Right2
    + SpriteRenderer sprite=yard/shore_side
  Left3
    + SpriteRenderer sprite=yard/shore_side
  Right3
    + SpriteRenderer sprite=yard/shore_side
  TreeLeft
    + SpriteRenderer sprite=yard/tree@mint
  TreeFarLeft
    + SpriteRenderer sprite=yard/tree@mint
  TreeRight
    + SpriteRenderer sprite=yard/tree@mint
  TreeFarRight
    + SpriteRenderer sprite=yard/tree@mint
