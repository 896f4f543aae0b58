# The yard's counters, the price buttons over its places, and the bar.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch-center size=(1080,0)
    + UISafeArea
    Steps anchor=stretch
      + UIObjectPool prefab=yard/step
    Top : hud/counters_home
      + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)}) hiddenResourceParent=@Passing:RectTransform hiddenResourcePrefab=hud/passing_counter
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Bar away=(0,-420)})
      Settings : settings/hud_button
      Bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
        Back : hud/bar_back
        # Buttons that are not unlocked yet leave no gap.
        Row anchor=stretch margin=(0,0,0,-2)
          + StackLayout spacing=120 align=Bottom
          Greenhouse : hud/nav_button
            + GreenhouseHudButton button=@:UIButton
            + TermLabel term=Greenhouse/Title label=@Text
            Disc
              Icon
                + Image sprite=items/sprout
          Garden : hud/nav_button size=(180,180)
            + ToGardenHudButton button=@:UIButton anchorAlert=@Alert
            + EscapeButton
            + TermLabel term=Hud/Garden label=@Text
            Disc size=(150,150)
              + Image sprite=ui/round@sun
              Icon size=(110,110)
                + Image sprite=crops/sunflower3
          Next : hud/nav_button
            + YardPrestigeHudButton button=@:UIButton prestigeViewPrefab=yard/prestige anchorCanPrestige=@Alert anchorCannotPrestige=@Closed
            Closed anchor=top-right pos=(-26,-24) size=(54,54)
              + UIAnchor prefab=yard/closed
            Disc
              Icon
                + Image sprite=hud/star
