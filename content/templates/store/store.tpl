# The store: the balance of play money, and the offers behind their tabs.
Store rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + StoreView tabWidget=@Panel/Shelves tabAlerts=(@Panel/Shelves/Tabs/Offers/Alert,@Panel/Shelves/Tabs/Goods/Alert,@Panel/Shelves/Tabs/House/Alert,@Panel/Shelves/Tabs/Outfits/Alert) jarText=@Panel/Jar/Count
  + PanelEntrance panel=@Panel shortHeight=1160 wideWidth=1980
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_shop size=(1040,1660)
    Ribbon
      Title
        + TermLabel term=Shop/Title
    Jar anchor=top-left pivot=(0,1) pos=(44,-82) size=(900,128)
      Icon anchor=left pivot=(0,0.5) size=(120,120)
        + Image sprite=items/pennyjar hitTarget=false
      Count anchor=stretch-top pivot=(0.5,1) margin=(136,16,0,-62)
        + Label style=heading fontSize=36 autoSize align=Left hitTarget=false
      Sign anchor=stretch-top pivot=(0.5,1) margin=(136,66,0,-108)
        + Label style=small fontSize=26 autoSize align=Left hitTarget=false
        + TermLabel term=Shop/Sign
    Shelves anchor=stretch margin=(40,224,40,48)
      + StoreTabWidget tabWidget=@ houseTabLock=@Tabs/House/Lock houseTabText=@Tabs/House/Text houseTabLocalizes=(@Tabs/House/Text)
      + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Offers widget=@Pages/Offers}, {toggle=@Tabs/Goods widget=@Pages/Goods}, {toggle=@Tabs/House widget=@Pages/House}, {toggle=@Tabs/Outfits widget=@Pages/Outfits}]
      Tabs anchor=stretch-top pivot=(0.5,1) size=(0,96)
        + StackLayout spacing=14 align=Center
        Offers : store/tab
          Text
            + TermLabel term=Shop/Offers
        Goods : store/tab
          Text
            + TermLabel term=Shop/Goods
        House : store/tab
          Text
            + TermLabel term=Shop/Houses
        Outfits : store/tab
          Text
            + TermLabel term=Shop/Outfits
      Pages anchor=stretch margin=(0,112,0,0)
        Offers anchor=stretch
          + StoreTabSubWidgetScroller displayOnEnable=false storeScroller=@
          + TolEnhancedGrid spacing=(18,18) padding=(16,6,16,20)
          + StoreOfferScroller enhancedGrid=@ headerPrefab=store/header cellPrefab=store/cell cellWithItemsPrefab=store/long_cell
        Goods anchor=stretch
          + StoreTabSubWidgetScroller displayOnEnable=false storeScroller=@
          + TolEnhancedGrid spacing=(18,18) padding=(16,6,16,20)
          + StoreScroller enhancedGrid=@ headerPrefab=store/header itemCellPrefab=store/cell lootboxCellPrefab=store/long_cell
        House : store/house
        Outfits anchor=stretch
          + StoreTabSubWidgetScroller displayOnEnable=false storeScroller=@
          + TolEnhancedGrid spacing=(18,18) padding=(16,6,16,20)
          + StoreScroller enhancedGrid=@ headerPrefab=store/header itemCellPrefab=store/cell lootboxCellPrefab=store/long_cell
