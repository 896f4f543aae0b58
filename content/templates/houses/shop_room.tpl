# The stage in the furniture seller's shop, with its curtains.
House : houses/room
  Places
    Placement_WItem_DecorShopCurtainUp px=(540,0)
    Placement_FItem_DecorShopCurtainSideL px=(16,640)
    Placement_FItem_DecorShopCurtainSideR px=(1064,640)
    Placement_FItem_DecorShopFrameFloor px=(540,742)
    Placement_FItem_DecorShopFrameWall px=(850,690)
