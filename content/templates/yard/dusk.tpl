# The evening yard: the places of the lantern yard on another ground.
Yard : yard/lantern
  High
    + SpriteRenderer color=#6B6FB8
  Meadow
    + SpriteRenderer sprite=yard/dusk
  Left1
    + SpriteRenderer sprite=yard/dusk_side
  Left2
    + SpriteRenderer sprite=yard/dusk_side
  Right1
    + SpriteRenderer sprite=yard/dusk_side
  Right2
    + SpriteRenderer sprite=yard/dusk_side
  TreeLeft
    + SpriteRenderer sprite=yard/tree@coral
  TreeFarLeft
    + SpriteRenderer sprite=yard/tree@coral
  TreeRight
    + SpriteRenderer sprite=yard/tree@coral
  TreeFarRight
    + SpriteRenderer sprite=yard/tree@coral
