# The buttons in an event's garden: its crops, its prizes, and the way home.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch
    + UISafeArea maxWidth=1522
    Top : hud/counters
      + ResourceViewList resourceViews=(@Gold,@Gems)
      + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)}) hiddenResourceParent=@Passing:RectTransform hiddenResourcePrefab=hud/passing_counter
      Gems
        Plus inactive
      Hearts inactive
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Right away=(260,0)},{group=@Bottom away=(0,-420)})
      Settings : settings/hud_button
      Time : hud/time
      Right anchor=top-right pivot=(1,1) pos=(-16,-158) size=(120,900)
        + StackLayout vertical=true spacing=18 align=Top
        Quest : quests/hud_button
      Bottom anchor=stretch-bottom pivot=(0.5,0) size=(0,340)
        + SignsBehind
        Upgrade : hud/auto_upgrade anchor=bottom pivot=(0.5,0) pos=(0,176)
        Bar anchor=bottom pivot=(0.5,0) size=(1080,152)
          Back : hud/bar_back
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
              + EscapeButton
              + TermLabel term=EventGarden/Home label=@Text
              Disc size=(150,150)
                + Image sprite=ui/round@sun
                Icon size=(116,116)
                  + Image sprite=hud/house
            Prizes : event_garden/prizes
      Result : hud/upgrade_result
