# The places of the pieces for the room with the stove.
House : houses/room
  Places
    Placement_FItem_Stove px=(240,690)
    Placement_FItem_ArmchairCoral px=(465,760)
    Placement_WItem_CuckooClock px=(905,200)
    Placement_FItem_Dresser px=(905,690)
    Placement_FItem_RoundRugTeal px=(480,820)
  PlacementWindow px=(676,846)
