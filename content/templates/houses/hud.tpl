# The houses' counters, the switch between wishes and own rooms, the panels, and the way back.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch-center size=(1080,0)
    + UISafeArea
    + ColumnBesideRoom
    Panels anchor=stretch
      Request anchor=stretch
        + UIAnchor prefab=houses/request
      Ours anchor=stretch
        + UIAnchor prefab=houses/ours
      Challenge anchor=stretch
        + UIAnchor prefab=challenge/challenge
    Top : hud/counters_home
      + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)}) hiddenResourceParent=@Passing:RectTransform hiddenResourcePrefab=hud/passing_counter
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Bar away=(0,-420)})
      Settings : settings/hud_button
      Bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
        Back : hud/bar_back
        Switch anchor=stretch
          + StackLayout align=Center spacing=26
          + HouseSwitchHudButton houseButtons=(@Festival,@Wishes,@Rooms,@Challenge,@Shop,@School)
          Festival : houses/category_button inactive
            + UIHouseCategoryButton category=Festival
            + TermLabel term=House/Festival label=@Text
            Disc
              Icon
                + Image sprite=hud/gift
          Wishes : houses/category_button
            + UIHouseCategoryButton category=Request
            + TermLabel term=House/Wishes label=@Text
            Disc
              Icon
                + Image sprite=hud/heart
          Rooms : houses/category_button
            + UIHouseCategoryButton category=Ours
            + TermLabel term=House/Rooms label=@Text
            Disc
              Icon
                + Image sprite=hud/house
          Garden : hud/nav_button size=(150,150)
            + ToGardenHudButton button=@:UIButton anchorAlert=@Alert
            + EscapeButton
            + TermLabel term=Hud/Garden label=@Text
            Disc size=(150,150)
              + Image sprite=ui/round@sun
              Icon size=(110,110)
                + Image sprite=crops/sunflower3
            Text size=(150,40)
              + Label autoSize
          Challenge : houses/category_button
            + UIHouseCategoryButton category=Event
            + TermLabel term=Challenge/Button label=@Text
            Disc
              Icon
                + Image sprite=hud/quest
          Shop : houses/category_button
            + UIHouseCategoryButton category=DecorShop
            + TermLabel term=House/Barrow label=@Text
            Disc
              Icon
                + Image sprite=houses/shop_easel@berry
          School : houses/category_button inactive
            + UIHouseCategoryButton category=Merge
            + TermLabel term=House/School label=@Text
            Disc
              Icon
                + Image sprite=merge/hat
