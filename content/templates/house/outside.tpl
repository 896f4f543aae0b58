# The wall around the room, the roof above it and the hills behind. Its origin is the room's upper left corner.
Outside
  Roof pos=(0,-0.06) scale=(1,1.2,1)
    + SpriteRenderer sprite=floor/roof sortingLayer=Background sortingOrder=-2
  Empty
    + SpriteRenderer sprite=house/wall_hearts sortingLayer=Background sortingOrder=-2 color=#D8CFE6
    Floor px=(0,598)
      + SpriteRenderer sprite=house/floor_planks sortingLayer=Background sortingOrder=-2 color=#D8CFE6
  Left pos=(-3.857,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Middle pos=(0,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Right pos=(3.857,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  GroundLeft pos=(-3.857,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  GroundMiddle pos=(0,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  GroundRight pos=(3.857,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
