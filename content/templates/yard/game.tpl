# The yard mode: its camera, the yard with its places, the visitors, and the way back.
YardGame
  + YardGameView subViews=(@Camera:CameraSubView,@Yard,@Units,@Hud/Column/Top,@Hud/Column/Buttons) graphicRaycasters=(@Hud) purse=hud/purse_home astarPathGraphName=Yard
  Camera pos=(400,0)
    + Camera size=3.42857 clears=true clearColor=#63BDE6
    + CameraFitWidth keepsFoot=true
    + Raycaster
    + CameraSubView targetCamera=@:Camera raycaster=@:Raycaster
  Yard pos=(400,0)
    + YardSubView roomParent=@Room decorUpgradeButtonPool=/Hud/Column/Steps:UIObjectPool
    Room pos=(-1.92857,3.42857)
  # The lawn and the path, as far as one sees them in an upright window.
  Ground pos=(400,-2.07)
    + GridGraph graphName=Yard width=36 depth=48 nodeSize=0.1
  Units
    + UnitsSubView unitViewPool=@:GameObjectPool
    + GameObjectPool prefab=garden/unit initCount=3
  Hud : yard/hud
    + Canvas camera=/Camera
