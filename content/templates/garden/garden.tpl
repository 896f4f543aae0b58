# The whole house. Floors are put on each other by the rules; the roof rises with them.
Garden
  + GardenView floorParent=@Floors roof=@Roof loungePrefab=garden/lounge floorPrefab=garden/floor locTop=@Top locTopAbs=@TopAbs locBotStart=@Start locBot=@Start locBotAbs=@BottomAbs
  Ground0 pos=(-9.6429,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground1 pos=(-5.7857,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground2 pos=(-1.9286,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground3 pos=(1.9286,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Ground4 pos=(5.7857,0) scale=(1.003,1,1)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  # Far hills sink more slowly than the house when the camera climbs.
  Hills pos=(0,-0.03)
    + SetDrivenKey dataList=({driverAttr=TranslateY drivenAttr=TranslateY curve="2.39:-0.03:0.3:0.3 102.39:29.97:0.3:0.3"})
    + SetDrivenKeyByGameCamera
    Hills0 pos=(-9.6429,0)
      + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
    Hills1 pos=(-5.7857,0)
      + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
    Hills2 pos=(1.9286,0)
      + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
    Hills3 pos=(5.7857,0)
      + SpriteRenderer sprite=sky/hills sortingLayer=Background sortingOrder=-3
  # Beside the house, for wide windows.
  Yard pos=(0,-0.02)
    Fence0 pos=(-2.75,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Fence1 pos=(-4.03,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Fence2 pos=(-5.31,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Tree0 pos=(-3.35,0.02) scale=1.05
      + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    Tree1 pos=(-5.6,0.04) scale=0.85
      + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    Mailbox pos=(-2.25,0.03) scale=0.9
      + SpriteRenderer sprite=yard/mailbox sortingLayer=Background sortingOrder=-2
    Flowers0 pos=(-4.5,0.06) scale=0.9
      + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
    Fence3 pos=(2.75,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Fence4 pos=(4.03,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Fence5 pos=(5.31,0.06)
      + SpriteRenderer sprite=yard/fence sortingLayer=Background sortingOrder=-2
    Flowers1 pos=(2.6,0.06) scale=0.95
      + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
    Tree2 pos=(4.3,0.02) scale=1.2
      + SpriteRenderer sprite=yard/tree sortingLayer=Background sortingOrder=-2
    Flowers2 pos=(5.6,0.06) scale=0.8
      + SpriteRenderer sprite=yard/flowerbed sortingLayer=Background sortingOrder=-2
  Floors
  Roof pos=(-1.9286,2)
    + SpriteRenderer sprite=floor/roof sortingLayer=Background sortingOrder=7
    Cloud1 pos=(0.9,1.9)
      + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-4
    Cloud2 pos=(3.1,1.35) scale=0.7
      + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-4
    Cloud3 pos=(-2.2,0.6)
      + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-4
    Cloud4 pos=(5.9,0.2) scale=0.8
      + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-4
  Top
  TopAbs
  Start pos=(0,-1.04)
  BottomAbs pos=(0,-1.5)
