# What every garden needs: a camera, the house, its bears and the items on its floors.
Stage
  Camera
    + Camera size=3.42857 clears=true clearColor=#93D3EC
    # A wide window shows two and a half floors between its counters and buttons.
    + CameraFitWidth nearest=1.15
    + Raycaster
    + CameraSubView targetCamera=@:Camera raycaster=@:Raycaster cameraCtrl=@:GardenCameraControl
    + GardenCameraControl targetCamera=@:Camera locScreenTop=@Top locScreenTopNoUI=@TopFree locScreenBot=@Bottom locScreenBotNoUI=@BottomFree locLargeButtons=@Buttons
    Top pos=(0,3.42857)
    TopFree pos=(0,2.9)
    Bottom pos=(0,-3.42857)
    BottomFree pos=(0,-2.3)
    Buttons pos=(0,-2.15857)
    Sky : garden/sky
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
