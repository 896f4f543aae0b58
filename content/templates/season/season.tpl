# The season pass: today's tasks, the points, and the steps with their rewards.
Season rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + BattlePassView questView=@Panel/Tasks battlePassWidget=@Panel/Steps
  + PanelEntrance panel=@Panel shortHeight=1260
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_prizes size=(1000,1700)
    Ribbon
      Title
        + TermLabel term=BattlePass/Title
    Tasks anchor=top pivot=(0.5,1) pos=(0,-92) size=(920,500)
      + BattlePassTaskWidget timerText=@Time below=/Panel/Steps anchorQuestCellViews=(@Rows/A,@Rows/B,@Rows/C,@Rows/D)
      Time anchor=top pivot=(0.5,1) pos=(0,0) size=(820,50)
        + Label style=body fontSize=32 autoSize hitTarget=false
      Rows anchor=top pivot=(0.5,1) pos=(0,-56) size=(900,440)
        + StackLayout vertical=true spacing=6 align=Top
        A size=(900,104)
          + UIAnchor prefab=season/task
        B size=(900,104)
          + UIAnchor prefab=season/task
        C size=(900,104)
          + UIAnchor prefab=season/task
        D size=(900,104)
          + UIAnchor prefab=season/task
    Steps anchor=stretch margin=(40,600,40,44)
      + BattlePassWidget pointUpdateSmoothTime=0.4 battlePassTimer=@Time pointsText=@Points/Text pointsBar=@Points/Fill battlePassPurchasedPanel=@Have purchasedPassText=@Have battlePassPurchaseButton=@Get scroller=@List pointReceiver=@Points/Star:LootFlyUpReceiver
      Time anchor=top-left pivot=(0,1) pos=(10,-14) size=(190,62)
        + Image sprite=ui/pill hitTarget=false
        + UITimer timerText=@Text m_timeFormat=Mixed
        Text anchor=stretch margin=(16,4,16,8)
          + Label style=number fontSize=32 autoSize hitTarget=false
      Points anchor=top-left pivot=(0,1) pos=(250,-16) size=(330,56)
        + Image sprite=ui/bar_frame hitTarget=false
        Fill anchor=stretch margin=(8,8,8,9)
          + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Text anchor=stretch margin=(40,2,10,4)
          + Label style=label fontSize=30 autoSize hitTarget=false
        Star anchor=left pivot=(0.5,0.5) pos=(2,2) size=(84,84)
          + Image sprite=hud/season hitTarget=false
          + LootFlyUpReceiver specTypeEnum={specTypeName=BattlePassPts} priority=5
      Have anchor=top-left pivot=(0,1) pos=(250,-70) size=(330,34)
        + Label style=strong fontSize=24 autoSize hitTarget=false
      Get : ui/button_orange anchor=top-right pivot=(1,1) pos=(-4,0) size=(310,96)
        + TermLabel term=Season/GetPass label=@Label/Text
      Free anchor=top-left pivot=(0,1) pos=(20,-100) size=(380,50)
        + Label style=strong fontSize=32 autoSize hitTarget=false
        + TermLabel term=BattlePass/Free
      Premium anchor=top-right pivot=(1,1) pos=(-20,-100) size=(380,50)
        + Label style=strong fontSize=32 autoSize hitTarget=false
        + TermLabel term=BattlePass/Premium
      List anchor=stretch margin=(0,152,0,0)
        + VirtualGrid maxPerGroup=1 spacing=(0,0) padding=(6,0,6,0)
        + BattlePassScroller enhancedGrid=@ cellViewPrefab=season/step
