# A pond with glints of light on the water.
Decor : yard/decor
  + Obstacle depth=0.45
  Glint1 : effects/glint pos=(-0.3,0.33)
    + SpriteRenderer sortingLayer=Default sortingOrder=1
  Glint2 : effects/glint pos=(0.22,0.22)
    + SpriteRenderer sortingLayer=Default sortingOrder=1
