# The greenhouse: a garden in one room, with beds above and tables for guests below.
Greenhouse
  + CoreGameView subViews=(@Camera:CameraSubView,@House,@Units,@Items,@Hud/Column/Top,@Hud/Column/Buttons,@Pools) graphicRaycasters=(@Hud) purse=hud/purse
  + Greenhouse view=@ leaveButton=@Hud/Column/Leave:UIButton yardIcon=@Hud/Column/Leave/Disc/Icon gardenIcon=@Hud/Column/Leave/Disc/Garden perkSign=@Hud/Column/Perk tableSign=@Hud/Column/Table neighborSign=@Hud/Column/Neighbour tables=@House/Lounge/Tables
  Camera pos=(600,0)
    + Camera size=3.42857 clears=true clearColor=#93D3EC
    + CameraFitWidth keepsFoot=true
    + Raycaster
    + CameraSubView targetCamera=@:Camera raycaster=@:Raycaster
    Sky : garden/sky
  House pos=(600,-1.95)
    + OneRoomSubView room=@:RoomView bedPrefab=greenhouse/bed
    + RoomView origin=@
    # The land beside the greenhouse, for wide windows.
    Ground : garden/ground pos=(0,0.02)
    Hills : garden/hills pos=(0,-0.03)
    Beside : yard/beside_house pos=(0,-0.02)
    Lounge pos=(-1.9286,2)
      + SpriteRenderer sprite=scenes/lounge_back sortingLayer=Background
      Valance
        + SpriteRenderer sprite=floor/valance@moss sortingLayer=Background sortingOrder=6
      Counter px=(236,508) scale=0.84
        + SpriteRenderer sprite=props/counter sortingOrder=12
      Tables : greenhouse/tables
    Beds pos=(-1.9286,4)
      + SpriteRenderer sprite=scenes/floor_back@wallmint sortingLayer=Background
      Valance
        + SpriteRenderer sprite=floor/valance@sun sortingLayer=Background sortingOrder=6
      Ladder px=(92,440)
        + SpriteRenderer sprite=floor/ladder sortingOrder=4
    Roof pos=(-1.9286,4)
      + SpriteRenderer sprite=floor/roof_glass sortingLayer=Background sortingOrder=7
      Glint1 : effects/glint px=(300,-110)
      Glint2 : effects/glint px=(620,-190)
      Glint3 : effects/glint px=(840,-90)
  Units
    + UnitsSubView unitViewPool=@:GameObjectPool
    + GameObjectPool prefab=garden/unit initCount=6
  Items
    + ItemsSubView dropSpeedMult=2 dropSpeedMin=1.6 dropSpeedMax=5 dropMidPtHeight=0.4 dropCurvePool=@:GameObjectPool
    + GameObjectPool prefab=garden/drop_curve initCount=2
  Pools
    + ObjectPoolSubView poolObj=@ uiPoolObj=@Screen
    Screen rect
  Hud rect
    + Canvas camera=/Camera sortingOrder=0
    + Raycaster
    Column anchor=stretch-center size=(1080,0)
      + UISafeArea
      Top anchor=stretch-top pivot=(0.5,1) size=(0,150)
        + ResourceViewList resourceViews=(@Gold,@Gems)
        + ResourcesSubView ResourceViewList=@:ResourceViewList sides=({group=@ away=(0,220)}) hiddenResourceParent=@Passing:RectTransform hiddenResourcePrefab=hud/passing_counter
        Gold : hud/counter anchor=top-left pivot=(0,1) pos=(96,-30)
          + ResourceView specType=Gold
          Plus inactive
        Gems : hud/counter anchor=top-left pivot=(0,1) pos=(396,-30)
          + ResourceView specType=Gems
          Icon
            + Image sprite=hud/gem
          Plus inactive
        Passing anchor=bottom pivot=(0.5,1) pos=(0,10) size=(900,72)
          + StackLayout spacing=70 align=Top
      Bar anchor=stretch-bottom pivot=(0.5,0) size=(0,152)
        Back : hud/bar_back
      Buttons anchor=stretch
        + HeadsUpDisplaySubView sides=({group=@Golden away=(260,0)})
        Settings : settings/hud_button
        Golden : visitors/golden_hour anchor=top-right pivot=(1,1) pos=(-20,-158)
        Time : hud/time
        Prizes : event_garden/prizes anchor=bottom pivot=(0.5,0) pos=(230,0)
      Perk rect anchor=bottom pivot=(0.5,0) pos=(-215,186) size=(420,132)
        + RoomSign button=@Button:UICostButton
        Button : ui/cost_button anchor=center size=(420,132)
      Table rect anchor=bottom pivot=(0.5,0) pos=(215,186) size=(340,132)
        + RoomSign button=@Button:UICostButton
        Button : ui/cost_button anchor=center size=(340,132)
      # The perk that neighbours can teach next.
      Neighbour rect anchor=bottom pivot=(0.5,0) pos=(0,330) size=(780,120)
        + RoomSign button=@Button:UICostButton
        Button : ui/cost_button_orange anchor=center size=(780,120)
      Leave : hud/nav_button anchor=bottom pivot=(0.5,0) pos=(0,2) size=(180,180)
        + EscapeButton
        + TermLabel term=Greenhouse/Leave label=@Text
        Disc size=(150,150)
          + Image sprite=ui/round@sun
          Icon size=(110,110)
            + Image sprite=yard/flowerbed
          Garden anchor=center pos=(0,4) size=(110,110)
            + Image sprite=crops/sunflower3 keepAspect hitTarget=false
