# The places of the pieces for the nursery.
House : houses/room
  Places
    Placement_FItem_BedBerry px=(230,730)
    Placement_FItem_RockingHorse px=(720,800)
    Placement_FItem_Pinwheel px=(960,690)
    Placement_WItem_Bunting px=(540,78)
  PlacementWindow px=(482,846)
    + PlacementPt isFaceRight=true
