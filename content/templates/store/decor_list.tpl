List anchor=stretch
  + StoreHouseDecorSlotWidget displayOnEnable=false scroller=@
  + TolEnhancedGrid spacing=(14,14) padding=(4,4,4,20)
  + StoreHouseDecorScroller enhancedGrid=@ decorCellWithCostPrefab=store/decor_cell
