# The yard's counters, the steps over its places, and the bar.
Hud rect
  + Canvas sortingOrder=0
  + Raycaster
  Column anchor=stretch-center size=(1080,0)
    Steps anchor=stretch
      + UIObjectPool prefab=yard/step
    Top anchor=stretch-top pivot=(0.5,1) size=(0,150)
      + ResourcesSubView resourceViews=(@Honey,@Gems,@Hearts) sides=({group=@ away=(0,220)})
      Honey : hud/counter anchor=top-left pivot=(0,1) pos=(96,-30)
        + ResourceView specType=Honey
        Icon
          + Image sprite=hud/honey
        Plus inactive
      Gems : hud/counter anchor=top-left pivot=(0,1) pos=(416,-30)
        + ResourceView specType=Gems
        Icon
          + Image sprite=hud/gem
        Plus inactive
      Hearts : hud/counter anchor=top-left pivot=(0,1) pos=(736,-30)
        + ResourceView specType=Heart
        Icon
          + Image sprite=hud/heart
        Plus inactive
    Buttons anchor=stretch
      + HeadsUpDisplaySubView sides=({group=@Bar away=(0,-420)})
      Bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
        Back anchor=stretch margin=(-1400,0,-1400,-30)
          + Image sprite=ui/navbar
        Garden : hud/nav_button anchor=bottom pos=(0,2) size=(180,180)
          + ToGardenHudButton button=@:UIButton anchorAlert=@Alert
          + TermLabel term=Hud/Garden label=@Text
          Disc size=(150,150)
            + Image sprite=ui/round@sun
            Icon size=(110,110)
              + Image sprite=crops/sunflower3
        Greenhouse : hud/nav_button anchor=bottom pos=(-330,2)
          + GreenhouseHudButton button=@:UIButton
          + TermLabel term=Greenhouse/Title label=@Text
          Disc
            Icon
              + Image sprite=items/sprout
        Next : hud/nav_button anchor=bottom pos=(330,2)
          + YardPrestigeHudButton button=@:UIButton anchorCanPrestige=@Alert
          Disc
            Icon
              + Image sprite=hud/star
