List anchor=stretch
  + GearSlotWidget displayOnEnable=false scroller=@
  + TolEnhancedGrid spacing=(20,20) padding=(6,10,6,10)
  + GearScroller enhancedGrid=@ gearCellPrefab=gear/cell blueprintCellPrefab=gear/blueprint_cell
