# The race: the right clothes and what they bring, and where everybody stands.
Race rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIRaceEventView titleText=@Panel/Ribbon/Title timerText=@Panel/Time/Text avatarInfo1=@Panel/You avatarInfo2=@Panel/Partner featuredOutfitsPool=@Panel/Outfits customizeButton=@Panel/Outfits storeButton=@Panel/Stall bonusScroller=@Panel/Bonus leaderboardScroller=@Panel/List selfLeaderboardCell=@Panel/Self
  + PanelEntrance panel=@Panel shortHeight=1330
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(1000,1660)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Stall anchor=top-left pos=(8,-2) size=(124,124)
      + Image sprite=ui/round@sun
      + UIButton pressScale=0.94
      + SelectableAudioTriggers
      Icon size=(84,84)
        + Image sprite=items/button_gold hitTarget=false
    Time anchor=top pivot=(0.5,1) pos=(0,-96) size=(250,62)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(20,4,20,8)
        + Label style=number fontSize=34 autoSize hitTarget=false
    You anchor=top pivot=(0.5,1) pos=(-352,-100) size=(210,250)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Partner anchor=top pivot=(0.5,1) pos=(352,-100) size=(210,250)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Outfits anchor=top pivot=(0.5,1) pos=(0,-186) size=(520,150)
      + StackLayout spacing=18 align=Center
      + UIObjectPool prefab=race/outfit
      + Fill color=#00000000
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
    Bonus anchor=top pivot=(0.5,1) pos=(0,-362) size=(900,262)
      + VirtualGrid maxPerGroup=1 spacing=(0,8) padding=(10,4,10,4)
      + UIRaceSetBonusScroller enhancedGrid=@ cellPrefab=race/bonus
    List anchor=stretch margin=(50,640,50,176)
      + VirtualGrid maxPerGroup=1 spacing=(0,10) padding=(10,6,10,6)
      + UIRaceLeaderboardScroller enhancedGrid=@ cellPrefab=race/row cellSelfPrefab=race/row_self emptyPanel=@Empty
      Empty anchor=stretch
        + Label style=body fontSize=34 wrap hitTarget=false
        + TermLabel term=Race/Gathering
    Self : race/row_self anchor=bottom pivot=(0.5,0) pos=(0,44)
