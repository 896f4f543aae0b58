List anchor=stretch
  + OutfitSlotWidget displayOnEnable=false scroller=@
  + TolEnhancedGrid spacing=(20,20) padding=(6,10,6,10)
  + OutfitScroller enhancedGrid=@ outfitCellPrefab=wardrobe/cell cellDelay=0.03
