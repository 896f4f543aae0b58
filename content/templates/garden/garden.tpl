# The whole house. Floors are put on each other by the rules; the roof rises with them.
Garden
  + GardenView floorParent=@Floors roof=@Roof loungePrefab=garden/lounge floorPrefab=garden/floor locTop=@Top locTopAbs=@TopAbs locBotStart=@Start locBot=@Start locBotAbs=@BottomAbs
  Floors
  Roof pos=(-1.9286,2)
    + SpriteRenderer sprite=floor/roof sortingLayer=Background sortingOrder=7
  Ground pos=(-1.9286,0)
    + SpriteRenderer sprite=floor/ground sortingLayer=Background sortingOrder=-1
  Top
  TopAbs
  Start pos=(0,-0.62)
  BottomAbs pos=(0,-1.1)
