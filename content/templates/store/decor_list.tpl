List anchor=stretch
  + StoreHouseDecorSlotWidget displayOnEnable=false scroller=@
  + TolEnhancedGrid spacing=(14,14) padding=(4,4,4,20)
  + StoreHouseDecorScroller enhancedGrid=@ headerPrefab=store/header decorCellWithCostPrefab=store/decor_cell noDecorPanel=@Empty
  Empty anchor=center size=(700,80) inactive
    + Label style=body fontSize=32 wrap autoSize hitTarget=false
    + TermLabel term=Shop/Empty
