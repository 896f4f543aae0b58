# The wall around the room, the roof above it and the hills behind. Its origin is the room's upper left corner.
Outside
  Roof pos=(0,-0.06) scale=(1,1.35,1)
    + SpriteRenderer sprite=floor/roof sortingLayer=Background sortingOrder=-2
  Ridge px=(0,-253)
    + SpriteRenderer sprite=floor/roof_beam sortingLayer=Background sortingOrder=-2
  # The frame around the room: posts, and the beams over their ends.
  Post0 px=(-16.5,0)
    + SpriteRenderer sprite=houses/post sortingLayer=Background sortingOrder=-1
  Post1 px=(1096.5,0)
    + SpriteRenderer sprite=houses/post sortingLayer=Background sortingOrder=-1
  Beam0 px=(-21,-8) scale=(1.04,1,1)
    + SpriteRenderer sprite=floor/roof_beam sortingLayer=Background sortingOrder=-1
  Beam1 px=(-21,908) scale=(1.04,1,1)
    + SpriteRenderer sprite=floor/roof_beam sortingLayer=Background sortingOrder=-1
  # Moving boxes, shown until there is a room.
  Empty
    + SpriteRenderer sprite=houses/wall_hearts sortingLayer=Background sortingOrder=-2
    Floor px=(0,598)
      + SpriteRenderer sprite=houses/floor_planks sortingLayer=Background sortingOrder=-2
    Window px=(540,290)
      + SpriteRenderer sprite=houses/window sortingLayer=Background sortingOrder=-2
    Coatstand px=(870,725)
      + SpriteRenderer sprite=houses/coatstand sortingLayer=Background sortingOrder=-2
    Trunk px=(250,730)
      + SpriteRenderer sprite=houses/trunk sortingLayer=Background sortingOrder=-2
    Plant px=(440,740)
      + SpriteRenderer sprite=props/potplant sortingLayer=Background sortingOrder=-2
    Chair px=(660,755)
      + SpriteRenderer sprite=houses/chair sortingLayer=Background sortingOrder=-2
  Hills0 pos=(-7.714,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Hills1 pos=(-3.857,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Hills2 pos=(0,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Hills3 pos=(3.857,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Hills4 pos=(7.714,-3.21)
    + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-4
  Beside : yard/beside_house pos=(1.92857,-3.2)
  # The ground continues below as its own mirror image.
  Ground0 pos=(-7.714,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  Earth0 pos=(-7.714,-6.14) scale=(1.003,-1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-4
  Ground1 pos=(-3.857,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  Earth1 pos=(-3.857,-6.14) scale=(1.003,-1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-4
  Ground2 pos=(0,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  Earth2 pos=(0,-6.14) scale=(1.003,-1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-4
  Ground3 pos=(3.857,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  Earth3 pos=(3.857,-6.14) scale=(1.003,-1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-4
  Ground4 pos=(7.714,-3.18) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-3
  Earth4 pos=(7.714,-6.14) scale=(1.003,-1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-4
