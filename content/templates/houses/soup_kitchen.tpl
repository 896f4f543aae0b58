# Biscuit's kitchen.
House : houses/room
  Places
    Placement_FItem_Kitchen px=(250,680)
    Placement_FItem_Stove px=(860,676)
    Placement_FItem_TeaTable px=(560,830)
    Placement_Acc_Cake px=(560,762)
    Placement_WItem_PicturePine px=(860,190)
