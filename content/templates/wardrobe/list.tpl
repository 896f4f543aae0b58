List anchor=stretch
  + OutfitSlotWidget displayOnEnable=false scroller=@
  + TolEnhancedGrid spacing=(20,20) padding=(6,10,6,10)
  + OutfitScroller enhancedGrid=@ cellDelay=0.03
