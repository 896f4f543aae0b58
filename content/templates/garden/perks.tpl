# What can be bought for the garden now, the cheapest first.
Perks rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIGardenPerksView scroller=@Panel:UIGardenPerksScroller
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor prefab=hud/purse
  Panel : ui/panel size=(980,1280)
    + UIGardenPerksScroller enhancedGrid=@List emptyPanel=@Empty cellPrefab=garden/perk_cell
    Ribbon
      Title
        + TermLabel term=Perk/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Empty anchor=stretch margin=(120,200,120,200)
      + Label style=body wrap hitTarget=false
      + TermLabel term=Perk/Empty label=@:Label
    List anchor=stretch margin=(54,128,54,60)
      + TolEnhancedGrid spacing=(0,14)
