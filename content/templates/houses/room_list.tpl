# The rooms of the chosen house.
Rooms anchor=stretch
  + Image sprite=ui/panel@sun
  + UIWidget
  List anchor=stretch margin=(30,34,30,38)
    + UIHouseOursRoomSelectScroller enhancedGrid=@ cellPrefab=houses/room_cell
    + TolEnhancedGrid spacing=(0,10) padding=(4,6,4,6) maxPerGroup=1
