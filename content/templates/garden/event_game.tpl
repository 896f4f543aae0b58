# The garden of an event.
GardenGame : garden/stage
  + LTEGardenGameView subViews=(@Camera:CameraSubView,@House,@Units,@Items,@Hud/Column/Top,@Hud/Column/Buttons,@Pools,@Sky) worldParent=@House gainPool=@Gains
  Hud : hud/event
    + Canvas camera=/Camera
