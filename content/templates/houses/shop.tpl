# The furniture seller's shop: a stage for the selected piece, the seller and his words, the time until the stock changes, and the stock.
Shop rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIDailyDecorShopOverlay storeView=@Panel anchorResourceList=@Purse
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor prefab=hud/purse_home
  Panel : ui/panel_houses size=(1000,1640) pos=(0,-60)
    + UIWidget
    + UIDailyDecorShopStoreView houseCategory=DecorShop widget=@:UIWidget slotWidget=@List guestUnitInfo=@Guest:UIUnitInfo guestSpeechText=@Bubble/Text guestSpeechCanvasGroup=@Bubble refreshTimer=@Time:UITimer buyWidgetAnchor=@Buy:UIAnchor
    Ribbon
      Title
        + TermLabel term=DecorShop/Title
    Stage anchor=top pivot=(0.5,1) pos=(0,-64) size=(900,628)
      + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.3457 anchorPos=(-1.92857,1.8686)} overrideRenderTex=(900,628)
      + UIAnchor
    Frame anchor=top pivot=(0.5,1) pos=(0,-50) size=(928,656)
      + Image sprite=ui/stage_frame hitTarget=false
    Guest anchor=top-left pivot=(0,1) pos=(60,-440) size=(210,280)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    # Below the piece on the stage.
    Bubble anchor=top-left pivot=(0,1) pos=(272,-612) size=(540,112)
      + CanvasGroup
      + Image sprite=ui/card hitTarget=false
      Tail anchor=left pivot=(0.5,0.5) pos=(-13,16) size=(46,46)
        + Image sprite=ui/speech_tail hitTarget=false
      Text anchor=stretch margin=(30,12,30,18)
        + Label style=heading fontSize=32 wrap autoSize hitTarget=false
    Time anchor=top-right pivot=(1,1) pos=(-66,-80) size=(300,58)
      + Image sprite=ui/tag hitTarget=false
      + StackLayout align=Center padding=(24,8,24,14) fitWidth
      + UITimer timerText=@Text m_timeFormat=Mixed
      Text size=(250,36)
        + Label style=small autoSize hitTarget=false
        + FitText maxWidth=250
    List anchor=stretch margin=(50,724,50,60)
      + UIHouseDecorSlotWidget scroller=@:UIHouseDecorScroller
      + UIHouseDecorScroller enhancedGrid=@ headerPrefab=houses/shop_header decorCellPrefab=houses/stock_cell decorCellWithCostPrefab=houses/shop_cell getMorePrefab=houses/more_cell scrollerCanvasGroup=@ noDecorPanel=@Empty cellDelay=0.03
      + TolEnhancedGrid spacing=(18,18) padding=(8,8,8,20)
      + CanvasGroup
      Empty anchor=center size=(700,80) inactive
        + Label style=body fontSize=32 wrap autoSize hitTarget=false
        + TermLabel term=Shop/Empty
    Buy anchor=stretch margin=(-40,0,-40,-100)
      + UIAnchor prefab=houses/buy
