# The places of the pieces for the soup kitchen.
House : houses/room
  Places
    Placement_FItem_Kitchen px=(210,680)
    Placement_FItem_Stove px=(925,676)
    Placement_FItem_TeaTable px=(490,830)
    Placement_Acc_Cake px=(490,762)
    Placement_WItem_PicturePine px=(880,190)
  PlacementWindow px=(712,846)
    + PlacementPt isFaceRight=true
