# The places of the pieces for the winter garden.
House : houses/room
  Places
    Placement_FItem_Fern_01 px=(100,720)
    Placement_FItem_Fern_02 px=(960,790)
    Placement_FItem_LittleTree_01 px=(250,676)
    Placement_FItem_LittleTree_02 px=(800,676)
    Placement_FItem_Easel px=(590,760)
    Placement_FItem_Dresser px=(960,676)
  PlacementWindow px=(395,846)
    + PlacementPt isFaceRight=true
