# The places of the pieces for the birthday room.
House : houses/room
  Places
    Placement_FItem_TeaTable px=(540,790)
    Placement_Acc_Cake px=(540,722)
    Placement_WItem_Bunting px=(540,78)
    Placement_FItem_ChairSun_01 px=(330,770)
    Placement_FItem_ChairSun_02 px=(750,770)
    Placement_FItem_Pinwheel px=(960,690)
  PlacementWindow px=(150,846)
    + PlacementPt isFaceRight=true
