# The garden of an event.
GardenGame : garden/stage
  + LTEGardenGameView subViews=(@Camera:CameraSubView,@House,@Units,@Items,@Hud/Column/Top,@Hud/Column/Buttons,@Pools,@Sky) graphicRaycasters=(@Hud) purse=hud/purse gainPool=@Gains
  Hud : event_garden/round_button
    + Canvas camera=/Camera
