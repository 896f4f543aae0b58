# The whole house. The rules stack the floors, and the roof rises with them.
Garden
  + GardenView floorParent=@Floors roof=@Roof locTop=@Top locTopAbs=@TopAbs locBotStart=@Start locBot=@Bottom locBotAbs=@BottomAbs
  Ground : garden/ground
  # Parallax: far hills move more slowly than the house when the camera climbs.
  Hills : garden/hills pos=(0,-0.03)
    + SetDrivenKey dataList=({driverAttr=TranslateY drivenAttr=TranslateY curve="2.39:-0.03:0.3:0.3 102.39:29.97:0.3:0.3"})
    + SetDrivenKeyByGameCamera
  # The land beside the house, for wide windows. Loaded a little later, since most windows are upright at the start.
  Yard pos=(0,-0.02)
    + TolAssetPrefabInstantiator prefab=yard/beside_house delayFrames=3
  Floors
  Roof pos=(-1.9286,2)
    + SpriteRenderer sprite=floor/roof sortingLayer=Background sortingOrder=7
    Ridge px=(0,-200)
      + SpriteRenderer sprite=floor/roof_beam sortingLayer=Background sortingOrder=7
    Cloud1 : garden/cloud pos=(0.9,1.9)
      Shape
        + SpriteRenderer sortingOrder=-4
    Cloud2 : garden/cloud pos=(3.1,1.35) scale=0.7
      Shape
        + SpriteRenderer flipX=true sortingOrder=-4
  Top
  TopAbs
  # The start of the view may be moved up; its lower end stays here.
  Start pos=(0,-1.04)
  Bottom pos=(0,-1.04)
  BottomAbs pos=(0,-1.5)
