# The pairs that can be invited.
Neighbours rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + NeighborSelectView selectionPanel=@Panel/List cooldownPanel=@Panel/Rest scroller=@Panel/List rerollButton=@Panel/Others cdTimerText=@Panel/Rest/Text
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_houses size=(1000,1400)
    Ribbon
      Title
        + TermLabel term=Neighbor/Title
    List anchor=stretch margin=(46,130,46,200)
      + TolEnhancedGrid spacing=(20,20) padding=(6,10,6,10)
      + NeighborScroller enhancedGrid=@ cellPrefab=neighbours/pair
    Rest anchor=stretch margin=(60,200,60,240)
      Figure size=(360,420) pos=(0,60)
        + RigImage look=truffle hitTarget=false
      Text anchor=bottom pivot=(0.5,0) size=(800,120)
        + Label style=body fontSize=38 wrap hitTarget=false
    Others : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,48) size=(460,132)
      + TermLabel term=Neighbor/Others label=@Text
