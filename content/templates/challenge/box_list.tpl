# What the daily box can contain.
BoxList rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeGachaInfoView scroller=@Panel/List challengeInfo=@Panel/Box
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(960,740)
    Ribbon
      Title
        + TermLabel term=Challenge/Box
    Box anchor=top-right pivot=(1,1) pos=(-70,-110) size=(170,52)
      + UIChallengeInfoGacha tagInfo=@Style
      Style anchor=stretch
        + UIHouseDecorInfoTag tagPool=@
        + UIObjectPool prefab=houses/tag
        + StackLayout align=Right
    Text anchor=top-left pivot=(0,1) pos=(70,-104) size=(600,60)
      + Label style=body fontSize=34 align=Left autoSize hitTarget=false
      + TermLabel term=Challenge/BoxList
    List anchor=stretch margin=(50,176,50,56)
      + VirtualGrid spacing=(14,14) padding=(6,8,6,20)
      + UIChallengeGachaDecorScroller enhancedGrid=@ cellPrefab=challenge/box_piece
