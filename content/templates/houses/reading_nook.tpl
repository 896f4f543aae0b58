# The places of the pieces for the reading nook.
House : houses/room
  Places
    Placement_FItem_Bookshelf px=(150,676)
    Placement_FItem_ArmchairMoss px=(640,760)
    Placement_FItem_FloorLampSun px=(830,700)
    Placement_FItem_LittleTree px=(966,690)
    Placement_WItem_PictureOak px=(250,240)
  PlacementWindow px=(392,846)
    + PlacementPt isFaceRight=true
