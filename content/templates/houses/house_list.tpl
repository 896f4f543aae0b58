# All houses, one below the other.
Houses anchor=stretch
  + Image sprite=ui/panel@lilac
  + UIWidget
  + AndroidBackButtonHandler
  List anchor=stretch margin=(30,34,30,38)
    + UIHouseOursHouseSelectScroller enhancedGrid=@ cellPrefab=houses/room_cell
    + TolEnhancedGrid spacing=(0,10) padding=(4,6,4,6) maxPerGroup=1
