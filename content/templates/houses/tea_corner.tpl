# The places of the pieces for the tea corner.
House : houses/room
  Places
    Placement_FItem_TeaTable px=(540,800)
    Placement_FItem_ChairTeal_01 px=(330,776)
    Placement_FItem_ChairTeal_02 px=(752,776)
    Placement_Acc_Teapot px=(540,732)
    Placement_WItem_JamShelf px=(210,300)
    Placement_FItem_RoundRugCoral px=(540,806)
