# The buttons of an event's garden: what is grown, what there is to win, and the way home.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch
    + UISafeArea maxWidth=1360
    Top : hud/counters
      + ResourceViewList resourceViews=(@Gold,@Gems)
      + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)})
      Gems
        Plus inactive
      Hearts inactive
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Right away=(260,0)},{group=@Bottom away=(0,-420)})
      Right anchor=top-right pivot=(1,1) pos=(-16,-158) size=(120,900)
        + StackLayout vertical=true spacing=18 align=Top
        Quest : hud/quest
        Goals size=(120,150)
          + EventGoalsHudButton button=@:UIButton progress=@Bar/Fill
          + UIButton
          + Image color=#00000000
          Disc anchor=top pivot=(0.5,1) size=(112,112)
            + Image sprite=ui/round@coral hitTarget=false
            Icon anchor=center pos=(0,4) size=(78,78)
              + Image sprite=hud/race keepAspect hitTarget=false
          Bar anchor=bottom pivot=(0.5,0) pos=(0,4) size=(112,26)
            + Image sprite=ui/bar_frame pixelScale=0.5 hitTarget=false
            Fill anchor=stretch margin=(4,4,4,5)
              + Image sprite=ui/bar_fill pixelScale=0.5 fillDirection=Right hitTarget=false
      Bottom anchor=stretch-bottom pivot=(0.5,0) size=(0,340)
        Upgrade : hud/auto_upgrade anchor=bottom pivot=(0.5,0) pos=(0,176)
        Bar anchor=bottom pivot=(0.5,0) size=(1080,152)
          Back anchor=stretch margin=(-1400,0,-1400,-30)
            + Image sprite=ui/navbar
          Row anchor=stretch margin=(0,0,0,-2)
            + StackLayout spacing=52 align=Bottom
            Perks : hud/nav_button
              + GardenPerksHudButton button=@:UIButton anchorAlert=@Alert
              + TermLabel term=Hud/Perks label=@Text
              Disc
                Icon
                  + Image sprite=hud/star
            Home : hud/nav_button size=(180,180)
              + LeaveEventGardenHudButton button=@:UIButton
              + TermLabel term=EventGarden/Home label=@Text
              Disc size=(150,150)
                + Image sprite=ui/round@sun
                Icon size=(116,116)
                  + Image sprite=hud/house
      Result : hud/upgrade_result
