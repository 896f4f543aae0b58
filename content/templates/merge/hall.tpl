# A preview of the school's banquet hall in the player's house.
House : houses/room
  Places
    Placement_FItem_PianoSchool px=(250,700)
    Placement_FItem_SofaSchool px=(770,780)
    Placement_FItem_LampSchool px=(985,700)
    Placement_WItem_MirrorSchool px=(790,210)
    Placement_Acc_RadioSchool px=(250,452)
    Placement_WItem_WindowSchool px=(480,268)
