# The places of the pieces for the music room.
House : houses/room
  Places
    Placement_FItem_Piano px=(260,700)
    Placement_Acc_Radio px=(260,452)
    Placement_FItem_SofaBerry px=(760,770)
    Placement_FItem_FloorLampCoral px=(980,690)
  PlacementWindow px=(500,846)
    + PlacementPt isFaceRight=true
