# A preview of the school's kitchen in the player's house.
House : houses/room
  Places
    Placement_FItem_DresserSchool px=(170,700)
    Placement_FItem_StoveSchool px=(430,740)
    Placement_FItem_KitchenSchool px=(780,800)
    Placement_Acc_TeapotSchool px=(170,370)
    Placement_Acc_CakeSchool px=(812,560)
