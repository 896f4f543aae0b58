# What every garden stands on: its camera, the house, everybody in it and what lies about.
Stage
  Camera
    + Camera size=3.42857 clears=true clearColor=#93D3EC
    + CameraFitWidth
    + Raycaster
    + CameraSubView targetCamera=@:Camera raycaster=@:Raycaster cameraCtrl=@:GardenCameraControl
    + GardenCameraControl targetCamera=@:Camera locScreenTop=@Top locScreenTopNoUI=@TopFree locScreenBot=@Bottom locScreenBotNoUI=@BottomFree
    Top pos=(0,3.42857)
    TopFree pos=(0,2.9)
    Bottom pos=(0,-3.42857)
    BottomFree pos=(0,-2.3)
    # So far away that it climbs with the camera. Sun and clouds stand beside the house, for wide windows.
    Air scale=(300,7,1)
      + SpriteRenderer sprite=sky/air sortingLayer=Background sortingOrder=-9
    Sun pos=(-4.4,1.9)
      + SpriteRenderer sprite=sky/sun sortingLayer=Background sortingOrder=-8
    Cloud1 pos=(-3.1,0.9)
      + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
    Cloud2 pos=(-5.5,0.35) scale=0.7
      + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-7
    Cloud3 pos=(3.4,1.7) scale=0.85
      + SpriteRenderer sprite=sky/cloud flipX=true sortingLayer=Background sortingOrder=-7
    Cloud4 pos=(5,0.7) scale=1.15
      + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
    Cloud5 pos=(6.6,2.3) scale=0.7
      + SpriteRenderer sprite=sky/cloud sortingLayer=Background sortingOrder=-7
  House
    + GardenSubView roomParent=@
  Units
    + UnitsSubView unitViewPool=@:GameObjectPool
    + GameObjectPool prefab=garden/unit initCount=8
  Items
    + ItemsSubView dropSpeedMult=2 dropSpeedMin=1.6 dropSpeedMax=5 dropMidPtHeight=0.4 dropCurvePool=@:GameObjectPool
    + GameObjectPool prefab=garden/drop_curve initCount=4
  Sky
    + PetBalloonsSubView ballonsPool=@:GameObjectPool
    + GameObjectPool prefab=pets/balloon
  Pools
    + ObjectPoolSubView poolObj=@ uiPoolObj=@Screen
    Screen rect
  Gains
    + GameObjectPool prefab=garden/gain initCount=4
