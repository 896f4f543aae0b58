# A preview of the school's pantry in the player's house.
House : houses/room
  Places
    Placement_FItem_BookshelfSchool px=(220,720)
    Placement_FItem_TrunkSchool px=(480,800)
    Placement_FItem_FernSchool px=(960,740)
    Placement_FItem_SewingSchool px=(740,770)
    Placement_WItem_ClockSchool px=(220,190)
    Placement_Acc_CandleSchool px=(480,690)
