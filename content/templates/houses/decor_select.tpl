# The pieces that the wish still needs. The finished house is handed over here.
DecorSelect anchor=stretch
  + UIHouseRequestDecorSelectView houseCategory=Request descText=@Words/Text completeButton=@Sheet/Complete slotWidget=@Sheet/List anchorBuyWidget=@Buy
  Sheet : houses/sheet
    List anchor=stretch margin=(40,62,40,164)
      + UIHouseDecorSlotWidget scroller=@:UIHouseDecorScroller
      + UIHouseDecorScroller enhancedGrid=@ decorCellPrefab=houses/stock_cell decorCellWithCostPrefab=houses/decor_cell getMorePrefab=houses/more_cell scrollerCanvasGroup=@ cellDelay=0.04
      + TolEnhancedGrid flow=DownThenRight spacing=(18,18) padding=(8,10,8,10) maxPerGroup=1 isCentred
      + CanvasGroup
    Complete : ui/button anchor=bottom pivot=(0.5,0) pos=(0,52) size=(560,112)
      + TermLabel term=House/Complete label=@Label/Text
  Buy anchor=stretch
    + UIAnchor prefab=houses/buy
  # In front of both sheets.
  Words anchor=bottom pivot=(0.5,0.5) pos=(0,752) size=(860,104)
    + Image sprite=ui/card hitTarget=false
    Text anchor=stretch margin=(36,8,36,12)
      + Label style=heading fontSize=30 wrap autoSize hitTarget=false
