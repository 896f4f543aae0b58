# The garden mode.
GardenGame : garden/stage
  + GardenGameView subViews=(@Camera:CameraSubView,@House,@Units,@Items,@Hud/Column/Top,@Hud/Column/Buttons,@Pools,@Sky) graphicRaycasters=(@Hud) purse=hud/purse gainPool=@Gains
  Hud : hud/garden
    + Canvas camera=/Camera
