# The houses mode: its camera, the room on the screen with its surroundings, the residents, and the panels below.
HouseGame
  + HouseGameView subViews=(@Camera:CameraSubView,@Houses,@Units,@Hud/Column/Top,@Hud/Column/Buttons,@Pools) graphicRaycasters=(@Hud) purse=hud/purse_home astarPathGraphName=House
  Camera pos=(200,0)
    + Camera size=3.42857 clears=true clearColor=#93D3EC
    + Raycaster
    + RoomCamera foot=(200,-0.6643)
    + CameraSubView targetCamera=@:Camera raycaster=@:Raycaster cameraCtrl=@:HouseCameraControl
    + HouseCameraControl cameras=({category=Request camera=@},{category=Ours camera=@},{category=Event camera=@})
    Sky : garden/sky
  Houses pos=(200,0)
    + HouseSubView
        houseDataList=({houseCategory=Request houseViewParent=@Room anchorUi=/Hud/Column/Panels/Request:UIAnchor uiCanvas=/Hud},{houseCategory=Ours houseViewParent=@Room anchorUi=/Hud/Column/Panels/Ours:UIAnchor uiCanvas=/Hud},{houseCategory=Event houseViewParent=@Room anchorUi=/Hud/Column/Panels/Challenge:UIAnchor uiCanvas=/Hud})
    Outside : houses/outside pos=(-1.92857,2.55)
    Room pos=(-1.92857,2.55)
  # The floor of the room on the screen.
  Ground pos=(200,-0.1)
    + GridGraph graphName=House width=39 depth=13 nodeSize=0.08
  Units
    + UnitsSubView unitViewPool=@:GameObjectPool
    + GameObjectPool prefab=garden/unit initCount=3
  Pools
    + ObjectPoolSubView poolObj=@ uiPoolObj=@Screen
    Screen rect
  Hud : houses/hud
    + Canvas camera=/Camera
