# The pet of the week: its name, how far it has grown, biscuits, and the way home.
Pet rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetIncubatorView timerText=@Panel/Time/Text nameText=@Panel/Name/Text nameEditButton=@Panel/Name petInfo=@Panel/Meadow/Large/Figure:UIPetInfo evolveAndLevelText=@Panel/Level curLevelBar=@Panel/Bar/Fill curXpText=@Panel/Bar/Text
      foodCountText=@Panel/Food/Text cratesValueText=@Panel/Hint feedButton=@Panel/Feed adoptButton=@Panel/Adopt adoptText=@Panel/Later homePool=@Panel/Home
      foodStackView=@Panel/Meadow/Pile foodFlyUpPool=@Panel/Meadow/Flying foodFlyUpSrc=@Panel/Meadow/Pile/Middle foodFlyUpTarget=@Panel/Meadow/Mouth propView=@Panel/Meadow/Props
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(900,1480)
    + Image sprite=ui/panel@moss
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Time anchor=top-left pivot=(0,1) pos=(44,-84) size=(170,56)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=30 autoSize hitTarget=false
    Food anchor=top-right pivot=(1,1) pos=(-44,-84) size=(190,56)
      + Image sprite=ui/pill hitTarget=false
      Icon anchor=left pivot=(0.5,0.5) pos=(6,2) size=(76,76)
        + Image sprite=items/biscuit hitTarget=false
      Text anchor=stretch margin=(50,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Meadow : pets/meadow anchor=top pivot=(0.5,1) pos=(0,-160)
      Mouth anchor=bottom pos=(124,166) size=(10,10)
      Pile anchor=bottom-right pivot=(0.5,0) pos=(-134,36) size=(220,200)
        + ItemStackView itemPool=@Pieces stacks=[@Left,@Middle,@Right]
        Pieces anchor=stretch
          + UIObjectPool prefab=pets/food
        Left anchor=bottom pos=(-52,80) size=(10,10)
          + ItemStack container=@ weight=1 maxCount=4 itemHeight=20 maxItemOffset=8
        Right anchor=bottom pos=(52,80) size=(10,10)
          + ItemStack container=@ weight=1 maxCount=4 itemHeight=20 maxItemOffset=8
        Middle anchor=bottom pos=(0,84) size=(10,10)
          + ItemStack container=@ weight=2 maxCount=7 itemHeight=20 maxItemOffset=8
        Bowl anchor=bottom pivot=(0.5,0) size=(220,93)
          + Image sprite=pets/bowl hitTarget=false
      Flying anchor=stretch
        + UIObjectPool prefab=pets/food_fly
    Name anchor=top pivot=(0.5,1) pos=(0,-660) size=(460,84)
      + Image sprite=ui/tag
      + UIButton pressScale=0.96
      + SelectableAudioTriggers
      Text anchor=stretch margin=(30,6,30,14)
        + Label style=heading fontSize=44 autoSize hitTarget=false
    Level anchor=top pivot=(0.5,1) pos=(0,-764) size=(400,50)
      + Label style=strong fontSize=36 hitTarget=false
    Bar anchor=top pivot=(0.5,1) pos=(0,-822) size=(640,58)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label fontSize=30 hitTarget=false
    Hint anchor=top pivot=(0.5,1) pos=(0,-896) size=(740,90)
      + Label style=body fontSize=30 wrap autoSize hitTarget=false
    Feed : ui/button anchor=bottom pivot=(0.5,0) pos=(0,340) size=(420,130)
      + UIButtonLongPress
      + TermLabel term=PetEvent/Feed label=@Label/Text
    Adopt : ui/button anchor=bottom pivot=(0.5,0) pos=(0,212) size=(420,116)
      + Image sprite=ui/btn_orange
      + TermLabel term=PetEvent/Adopt label=@Label/Text
    Later anchor=bottom pivot=(0.5,0) pos=(0,240) size=(640,50)
      + Label style=small fontSize=30 autoSize hitTarget=false
    Home anchor=bottom pivot=(0.5,0) pos=(0,50) size=(780,140)
      + StackLayout spacing=20 align=Center
      + UIObjectPool prefab=pets/small_card
