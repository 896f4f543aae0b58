# The places of the pieces for the loft under the stars.
House : houses/room
  Places
    Placement_FItem_Telescope px=(800,740)
    Placement_WItem_Porthole px=(540,240)
    Placement_FItem_TrunkSun px=(190,690)
    Placement_FItem_ArmchairDenim px=(420,720)
    Placement_FItem_RoundRugLilac px=(600,800)
  PlacementWindow px=(610,846)
    + PlacementPt isFaceRight=true
