# The places of the pieces for the sewing salon.
House : houses/room
  Places
    Placement_FItem_SewingTable px=(150,710)
    Placement_FItem_Wardrobe px=(930,690)
    Placement_WItem_BowMirror px=(220,270)
    Placement_FItem_SofaLilac px=(625,760)
    Placement_FItem_RoundRugLilac px=(625,830)
  PlacementWindow px=(345,846)
    + PlacementPt isFaceRight=true
