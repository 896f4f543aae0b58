# Somebody's first stove.
House : houses/room
  Places
    Placement_FItem_Stove px=(240,690)
    Placement_FItem_ArmchairCoral px=(480,760)
    Placement_WItem_CuckooClock px=(880,200)
    Placement_FItem_Dresser px=(880,690)
    Placement_FItem_RoundRugTeal px=(480,820)
