# The places of the pieces for the captain's cabin.
House : houses/room
  Places
    Placement_WItem_Porthole_01 px=(320,220)
    Placement_WItem_Porthole_02 px=(760,220)
    Placement_FItem_BedTeal px=(215,740)
    Placement_FItem_TrunkBerry px=(665,700)
    Placement_FItem_Aquarium px=(900,730)
  PlacementWindow px=(466,846)
    + PlacementPt isFaceRight=true
