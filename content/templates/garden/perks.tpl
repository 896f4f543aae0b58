# The perks that can be bought for the garden now, the cheapest first.
Perks rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIGardenPerksView emptyText=@Panel/Empty/Column/Says/Bubble/Text scroller=@Panel:UIGardenPerksScroller keepsakes=@Panel/Kept/Shelf:UIObjectPool
  + PanelEntrance panel=@Panel shortHeight=1000 wideWidth=1866
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(980,1440)
    + UIGardenPerksScroller enhancedGrid=@List emptyPanel=@Empty cellPrefab=garden/perk_cell
    + StackLayout vertical stretch spacing=14 padding=(54,100,54,56) align=Bottom
    Ribbon
      Title
        + TermLabel term=Perk/Title
    Empty anchor=stretch margin=(54,100,54,298)
      + LayoutElement ignoreLayout
      Column anchor=stretch
        + StackLayout vertical align=Center spacing=24
        Stage : ui/stage size=(800,360)
          Prop anchor=(0.3,0.1,0.7,0.6)
            + Image sprite=room/teatable
          Two
            + RigImage look=maple
          Four
            + RigImage look=clover
        Says : ui/speaker size=(760,200)
          Bear
            + RigImage look=mamabear
          Bubble
            Text
    List
      + LayoutElement flexible=1 preferred=(0,1)
      + TolEnhancedGrid spacing=(14,14)
    # In a wide panel the keepsakes fit into one row, which leaves more room for the list.
    Kept
      + StackLayout vertical stretch spacing=2 fitHeight
      Title size=(860,42)
        + Label style=body fontSize=28 autoSize hitTarget=false
        + TermLabel term=PlayerPerk/Keepsakes label=@:Label
      Shelf
        + GridLayout cellSize=(92,90) spacing=(22,4) padding=(130,0,130,0) align=Center fitHeight
        + UIObjectPool prefab=renovation/keepsake activeTransform=@
