# The race: the clothes that count and their bonuses, and the leaderboard.
Race rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIRaceEventView titleText=@Panel/Ribbon/Title timerText=@Panel/Stage/Time/Text avatarInfo1=@Panel/You avatarInfo2=@Panel/Partner featuredOutfitsPool=@Panel/Outfits customizeButton=@Panel/Outfits storeButton=@Panel/Stall featuredBoxInfo=@Panel/Stall/Icon bonusScroller=@Panel/Bonus leaderboardScroller=@Panel/List selfLeaderboardCell=@Panel/Self
  + PanelEntrance panel=@Panel shortHeight=1330
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(1000,1660)
    # Room for long names.
    Ribbon size=(740,132)
    Stall anchor=top-left pos=(8,-2) size=(124,124)
      + Image sprite=ui/round@sun
      + UIButton pressScale=0.94
      + SelectableAudioTriggers
      Icon size=(88,88)
        + UIAnchor prefab=ui/chest_icon
        + UIChestInfoIcon anchorIcon=@:UIAnchor
    # The player and the nearest others on the leaderboard, the best one at the right.
    Stage : ui/stage anchor=top pivot=(0.5,1) pos=(0,-92) size=(900,350)
      + RaceStage racers=(@One:UIUnitInfo,@Two:UIUnitInfo,@Three:UIUnitInfo,@Four:UIUnitInfo,@Five:UIUnitInfo) boats=(@One/Boat,@Two/Boat,@Three/Boat,@Four/Boat,@Five/Boat) places=(@One/Place/Text,@Two/Place/Text,@Three/Place/Text,@Four/Place/Text,@Five/Place/Text) ground=@Back/Ground flag=@Flag newsText=@News/Text
      Back
        Ground anchor=(0,0,1,0.42)
      Prop inactive
      One anchor=(0.03,0.14,0.2,0.64)
        + RigImage look=maple flipX=false
        + UIUnitInfoIcon figure=@:RigImage
        + AnimSimple loop duration=2.6 animateLocalPos useAnchorPos localPosY="0:0 0.5:8 1:0"
        Boat anchor=bottom pivot=(0.5,0.5) pos=(0,8) size=(168,76)
          + Image hitTarget=false
        Place anchor=top pivot=(0.5,0) pos=(0,6) size=(58,46)
          + Image sprite=ui/tag pixelScale=0.6 hitTarget=false
          Text anchor=stretch margin=(4,4,4,6)
            + Label style=strong fontSize=28 autoSize hitTarget=false
      Two anchor=(0.22,0.2,0.39,0.7)
        + RigImage look=maple flipX=false
        + UIUnitInfoIcon figure=@:RigImage
        + AnimSimple loop duration=2.9 animateLocalPos useAnchorPos localPosY="0:0 0.5:8 1:0"
        Boat anchor=bottom pivot=(0.5,0.5) pos=(0,8) size=(168,76)
          + Image hitTarget=false
        Place anchor=top pivot=(0.5,0) pos=(0,6) size=(58,46)
          + Image sprite=ui/tag pixelScale=0.6 hitTarget=false
          Text anchor=stretch margin=(4,4,4,6)
            + Label style=strong fontSize=28 autoSize hitTarget=false
      Three anchor=(0.41,0.14,0.58,0.64)
        + RigImage look=maple flipX=false
        + UIUnitInfoIcon figure=@:RigImage
        + AnimSimple loop duration=3.2 animateLocalPos useAnchorPos localPosY="0:0 0.5:8 1:0"
        Boat anchor=bottom pivot=(0.5,0.5) pos=(0,8) size=(168,76)
          + Image hitTarget=false
        Place anchor=top pivot=(0.5,0) pos=(0,6) size=(58,46)
          + Image sprite=ui/tag pixelScale=0.6 hitTarget=false
          Text anchor=stretch margin=(4,4,4,6)
            + Label style=strong fontSize=28 autoSize hitTarget=false
      Four anchor=(0.6,0.2,0.77,0.7)
        + RigImage look=maple flipX=false
        + UIUnitInfoIcon figure=@:RigImage
        + AnimSimple loop duration=3.5 animateLocalPos useAnchorPos localPosY="0:0 0.5:8 1:0"
        Boat anchor=bottom pivot=(0.5,0.5) pos=(0,8) size=(168,76)
          + Image hitTarget=false
        Place anchor=top pivot=(0.5,0) pos=(0,6) size=(58,46)
          + Image sprite=ui/tag pixelScale=0.6 hitTarget=false
          Text anchor=stretch margin=(4,4,4,6)
            + Label style=strong fontSize=28 autoSize hitTarget=false
      Five anchor=(0.79,0.14,0.96,0.64)
        + RigImage look=maple flipX=false
        + UIUnitInfoIcon figure=@:RigImage
        + AnimSimple loop duration=3.8 animateLocalPos useAnchorPos localPosY="0:0 0.5:8 1:0"
        Boat anchor=bottom pivot=(0.5,0.5) pos=(0,8) size=(168,76)
          + Image hitTarget=false
        Place anchor=top pivot=(0.5,0) pos=(0,6) size=(58,46)
          + Image sprite=ui/tag pixelScale=0.6 hitTarget=false
          Text anchor=stretch margin=(4,4,4,6)
            + Label style=strong fontSize=28 autoSize hitTarget=false
      Flag anchor=bottom pivot=(0,0) pos=(-38,26) size=(66,144) scale=(-1,1,1) inactive
        + Image sprite=race/flag hitTarget=false
      Time anchor=top pivot=(0.5,1) pos=(0,16) size=(220,56)
        + Image sprite=ui/pill hitTarget=false
        Text anchor=stretch margin=(20,4,20,8)
          + Label style=number fontSize=32 autoSize hitTarget=false
      News anchor=bottom pivot=(0.5,0) pos=(0,0) size=(820,56)
        + Image sprite=ui/card@sun pixelScale=0.6 hitTarget=false
        Text anchor=stretch margin=(24,4,24,6)
          + Label style=body fontSize=29 autoSize hitTarget=false
    You anchor=top pivot=(0.5,1) pos=(-340,-456) size=(170,140)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Partner anchor=top pivot=(0.5,1) pos=(340,-456) size=(170,140)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Outfits anchor=top pivot=(0.5,1) pos=(0,-452) size=(520,150)
      + StackLayout spacing=18 align=Center
      + UIObjectPool prefab=race/outfit
      + Fill color=#00000000
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
    Bonus anchor=top pivot=(0.5,1) pos=(0,-608) size=(900,262)
      + VirtualGrid maxPerGroup=1 spacing=(0,8) padding=(10,4,10,4)
      + UIRaceSetBonusScroller enhancedGrid=@ cellPrefab=race/bonus
    List anchor=stretch margin=(50,880,50,48)
      + VirtualGrid maxPerGroup=1 spacing=(0,10) padding=(10,6,10,6)
      + UIRaceLeaderboardScroller enhancedGrid=@ cellPrefab=race/row cellSelfPrefab=race/row_self emptyPanel=@Empty
      Empty anchor=stretch
        + Label style=body fontSize=34 wrap hitTarget=false
        + TermLabel term=Race/Gathering
    Self : race/row_self anchor=bottom pivot=(0.5,0) pos=(0,48)
