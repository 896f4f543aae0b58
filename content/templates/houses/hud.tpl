# The houses' counters, the switch between wishes and own rooms, the panels, and the way back.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch-center size=(1080,0)
    + UISafeArea
    Panels anchor=stretch
      Request anchor=stretch
        + UIAnchor prefab=houses/request
      Ours anchor=stretch
        + UIAnchor prefab=houses/ours
      Challenge anchor=stretch
        + UIAnchor prefab=challenge/challenge
    Top : hud/counters_home
      + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)})
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Bar away=(0,-420)})
      Settings : settings/hud_button
      Bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
        Back anchor=stretch margin=(-2600,0,-2600,-30)
          + Image sprite=ui/navbar
        Garden : hud/nav_button anchor=bottom pos=(0,2) size=(180,180)
          + ToGardenHudButton button=@:UIButton anchorAlert=@Alert
          + TermLabel term=Hud/Garden label=@Text
          Disc size=(150,150)
            + Image sprite=ui/round@sun
            Icon size=(110,110)
              + Image sprite=crops/sunflower3
        Switch anchor=stretch
          + HouseSwitchHudButton houseButtons=(@Wishes,@Rooms,@Challenge)
          Wishes : houses/category_button anchor=bottom pos=(-390,2)
            + UIHouseCategoryButton category=Request
            + TermLabel term=House/Wishes label=@Text
            Disc
              Icon
                + Image sprite=hud/heart
          Rooms : houses/category_button anchor=bottom pos=(-195,2)
            + UIHouseCategoryButton category=Ours
            + TermLabel term=House/Rooms label=@Text
            Disc
              Icon
                + Image sprite=hud/house
          Challenge : houses/category_button anchor=bottom pos=(195,2)
            + UIHouseCategoryButton category=Event
            + TermLabel term=Challenge/Button label=@Text
            Disc
              Icon
                + Image sprite=hud/quest
