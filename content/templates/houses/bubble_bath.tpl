# The places of the pieces for the bathroom.
House : houses/room
  Places
    Placement_FItem_Bathtub px=(600,770)
    Placement_WItem_BowMirror px=(250,270)
    Placement_FItem_Fern px=(150,690)
    Placement_FItem_CoatStand px=(950,690)
  PlacementWindow px=(345,846)
    + PlacementPt isFaceRight=true
