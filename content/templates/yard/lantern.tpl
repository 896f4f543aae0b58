# The lantern yard. Its origin is the picture's upper left corner.
Yard
  + YardView origin=@ vfxDecorLevelUpPool=@Sparkles
  Meadow
    + SpriteRenderer sprite=yard/meadow sortingLayer=Background
  # In a wide window the hills go on, each piece the mirror of the last so that no seam shows.
  Left1
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  Left2 pos=(-7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side sortingLayer=Background sortingOrder=-1
  Right1 pos=(7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side flipX=true sortingLayer=Background sortingOrder=-1
  Right2 pos=(7.71429,0)
    + SpriteRenderer sprite=yard/meadow_side sortingLayer=Background sortingOrder=-1
  TreeLeft px=(-400,1010) scale=0.9
    + SpriteRenderer sprite=yard/tree sortingLayer=Background
  TreeRight px=(1480,1060)
    + SpriteRenderer sprite=yard/tree sortingLayer=Background
  FrondLeft px=(-30,1800) scale=0.9
    + SpriteRenderer sprite=yard/frond sortingLayer=Foreground
  FrondRight px=(1110,1800) scale=(-0.9,0.9,1)
    + SpriteRenderer sprite=yard/frond sortingLayer=Foreground
  Butterfly1 px=(330,1010) scale=0.62
    + Butterfly
    + SpriteRenderer sprite=yard/butterfly sortingLayer=Foreground
  Butterfly2 px=(800,1250) scale=0.5
    + Butterfly pace=0.53 beat=13
    + SpriteRenderer sprite=yard/butterfly@lilac sortingLayer=Foreground
  Sparkles
    + GameObjectPool prefab=house/sparkle
