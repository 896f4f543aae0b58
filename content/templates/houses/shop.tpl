# The guest's shop: who sells, what he says, how long the window stays, and the pieces in it.
Shop rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIDailyDecorShopOverlay storeView=@Panel
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(1000,1440)
    + UIWidget
    + UIDailyDecorShopStoreView houseCategory=DecorShop widget=@:UIWidget slotWidget=@List guestUnitInfo=@Guest:UIUnitInfo guestSpeechText=@Bubble/Text guestSpeechCanvasGroup=@Bubble refreshTimer=@Time:UITimer buyWidgetAnchor=@Buy:UIAnchor
    Ribbon
      Title
        + TermLabel term=DecorShop/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Guest anchor=top-left pivot=(0,1) pos=(40,-90) size=(230,290)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Bubble anchor=top-left pivot=(0,1) pos=(290,-130) size=(620,140)
      + CanvasGroup
      + Image sprite=ui/card hitTarget=false
      Text anchor=stretch margin=(30,12,30,18)
        + Label style=heading fontSize=32 wrap autoSize hitTarget=false
    Time anchor=top-left pivot=(0,1) pos=(290,-300) size=(620,50)
      + Label style=small align=Left hitTarget=false
      + UITimer timerText=@:Label
    List anchor=stretch margin=(50,400,50,60)
      + UIHouseDecorSlotWidget scroller=@:UIHouseDecorScroller
      + UIHouseDecorScroller enhancedGrid=@ headerPrefab=houses/shop_header decorCellWithCostPrefab=houses/shop_cell cellDelay=0.03
      + TolEnhancedGrid spacing=(18,18) padding=(8,8,8,20)
    Buy anchor=stretch margin=(-40,0,-40,-130)
      + UIAnchor prefab=houses/buy
