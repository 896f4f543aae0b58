# Sells furniture for the school's coins, and the school's offers.
Store rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIMergeEventStoreView lastChanceText=@Panel/LastChance tabs=@Panel/More/Tabs titleText=@Panel/Ribbon/Title resourceView=@Panel/Tokens uiTimer=@Panel/Time houseRender=@Panel/Picture decorPool=@Panel/More/Pages/Room offerSingleItemPool=@Panel/More/Pages/Offers/Things offerMultiItemPool=@Panel/More/Pages/Offers/Parcels
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/event_room size=(1040,1400)
    Tokens
      + ResourceViewMerge resourceInfo=@Number
      Icon
        + Image sprite=merge/coin keepAspect
    LastChance
      + TermLabel term=Merge/LastChance label=@:Label
    More size=(980,590)
      Pages
        Room
          + GridLayout cellSize=(304,234) spacing=(14,14) columns=3
          + UIObjectPool prefab=merge/piece
        Offers
          Things anchor=left pivot=(0,0.5) pos=(4,0) size=(610,410) scale=0.78
            + StackLayout spacing=12 align=Center
            + UIObjectPool prefab=store/cell
          Parcels anchor=right pivot=(1,0.5) pos=(-4,0) size=(610,410) scale=0.78
            + StackLayout spacing=12 align=Center
            + UIObjectPool prefab=store/cell
