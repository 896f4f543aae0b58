# A preview of the school's tea parlour in the player's house.
House : houses/room
  Places
    Placement_FItem_TeaTableSchool px=(470,800)
    Placement_FItem_ChairSchool px=(250,776)
    Placement_FItem_ArmchairSchool px=(800,776)
    Placement_WItem_ShelfSchool px=(200,290)
    Placement_Acc_VaseSchool px=(470,732)
