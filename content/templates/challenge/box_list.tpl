# What can lie in the box of the day.
BoxList rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeGachaInfoView scroller=@Panel/List
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(960,740)
    Ribbon
      Title
        + TermLabel term=Challenge/Box
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Text anchor=top pivot=(0.5,1) pos=(0,-104) size=(800,60)
      + Label style=body fontSize=34 hitTarget=false
      + TermLabel term=Challenge/BoxList
    List anchor=stretch margin=(50,176,50,56)
      + VirtualGrid spacing=(14,14) padding=(6,8,6,20)
      + UIChallengeGachaDecorScroller enhancedGrid=@ cellPrefab=challenge/box_piece
