# The perks that can be bought for the garden now, the cheapest first.
Perks rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIGardenPerksView emptyText=@Panel/Empty/Says/Bubble/Text scroller=@Panel:UIGardenPerksScroller keepsakes=@Panel/Kept/Shelf:UIObjectPool
  + PanelEntrance panel=@Panel shortHeight=1000 wideWidth=1866
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(980,1440)
    + UIGardenPerksScroller enhancedGrid=@List emptyPanel=@Empty cellPrefab=garden/perk_cell
    Ribbon
      Title
        + TermLabel term=Perk/Title
    Empty anchor=stretch margin=(54,100,54,298)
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
    List anchor=stretch margin=(54,100,54,298)
      + TolEnhancedGrid spacing=(14,14)
    Kept anchor=stretch
      Title anchor=bottom pivot=(0.5,0) pos=(0,242) size=(860,42)
        + Label style=body fontSize=28 autoSize hitTarget=false
        + TermLabel term=PlayerPerk/Keepsakes label=@:Label
      Shelf anchor=bottom pivot=(0.5,0) pos=(0,56) size=(740,184)
        + GridLayout cellSize=(92,90) spacing=(22,4) columns=5 align=Center
        + UIObjectPool prefab=renovation/keepsake activeTransform=@
