# The pet of the week: its growth, and the helpers who bring biscuits.
Pet rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + UIPetIncubatorView timerText=@Panel/Time/Text nameText=@Panel/Name/Text nameEditButton=@Panel/Name petInfo=@Panel/Meadow/Large/Figure:UIPetInfo evolveAndLevelText=@Panel/Level curLevelBar=@Panel/Bar curXpText=@Panel/Bar/Text foodCountText=@Panel/Food/Text
      feedButton=@Panel/Care/Feed anchorFeedAlert=@Panel/Care/Feed/Alert adoptButton=@Panel/Care/Adopt anchorAdoptLock=@Panel/Care/Adopt/Lock homePool=@Panel/More/Pages/Friends/List timerPanel=@Panel/Time lastChancePanel=@Panel/LastChance morePanel=@Panel/More
      evolutionBar=@Panel/Growth/Way evolveBarStartOverride=0.04 levelWidgetPool=@Panel/Growth/Sizes curPetInfo=@Panel/Growth/Now/Figure:UIPetInfo nextPetInfo=@Panel/Growth/Next/Figure:UIPetInfo nextPetUnknownPanel=@Panel/Growth/Next curEvolveWidget=@Panel/Growth/NowName nextEvolveWidget=@Panel/Growth/NextName nextAdoptPanel=@Panel/Growth/Done
      trainerButton=@Panel/More/Pages/Helpers/Trainer trainerTitleText=@Panel/More/Pages/Helpers/Trainer/Name trainerValueText=@Panel/More/Pages/Helpers/Trainer/Value cratesInfoButton=@Panel/More/Pages/Helpers/Balloons cratesInfoPosition=@Panel/More/Pages/Helpers/Balloons/Icon cratesValueText=@Panel/More/Pages/Helpers/Balloons/Value
      grandmaView=@Panel/Meadow/Granny noOffersPanel=@Panel/More/Pages/Offers/Nothing noFriendsPanel=@Panel/More/Pages/Friends/Nobody offerCells=[@Panel/More/Pages/Offers/A,@Panel/More/Pages/Offers/B,@Panel/More/Pages/Offers/C]
      foodStackView=@Panel/Meadow/Pile foodFlyUpPool=@Panel/Meadow/Flying foodFlyUpSrc=@Panel/Meadow/Pile/Middle foodFlyUpTarget=@Panel/Meadow/Mouth heartsVFX=@Panel/Meadow/Joy propView=@Panel/Meadow/Props
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(1000,1560)
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Time anchor=top-left pivot=(0,1) pos=(52,-84) size=(170,56)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=30 autoSize hitTarget=false
    Food anchor=top-right pivot=(1,1) pos=(-52,-84) size=(190,56)
      + Image sprite=ui/pill hitTarget=false
      Icon anchor=left pivot=(0.5,0.5) pos=(6,2) size=(76,76)
        + Image sprite=items/biscuit hitTarget=false
      Text anchor=stretch margin=(50,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Meadow : pets/meadow anchor=top pivot=(0.5,1) pos=(0,-156) size=(900,520)
      Granny anchor=bottom-left pivot=(0,0) pos=(24,22) size=(230,380)
        + Fill color=#FFFFFF00
        + UIButton pressScale=0.97
        + UIPetGrandmaView button=@:UIButton uiLockedPanel=@Busy lockedText=@Busy/Text uiCollectPanel=@Plate embroidery=@Hoop grandma=@Figure
        Figure anchor=bottom pivot=(0.5,0) pos=(-8,10) size=(220,290)
          + RigImage look=granny hitTarget=false
        Hoop anchor=bottom pos=(40,84) size=(92,92)
          + Image sprite=pets/embroidery keepAspect hitTarget=false
        Busy anchor=bottom pivot=(0.5,0) pos=(-4,2) size=(140,40)
          + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
          Text anchor=stretch margin=(10,2,10,6)
            + Label style=label fontSize=22 autoSize hitTarget=false
        Plate anchor=top pivot=(0.5,1) pos=(30,0) size=(150,150)
          + Image sprite=ui/bubble keepAspect hitTarget=false
          Biscuits anchor=stretch margin=(22,20,22,40)
            + Image sprite=pets/plate keepAspect hitTarget=false
      Mouth anchor=bottom pos=(124,166) size=(10,10)
      Joy anchor=bottom pos=(70,250) size=(10,10)
        + ParticleSystem sprites=[hud/heart] playOnActivation=false burst=2 duration=0.2 life=(0.8,1.2) speed=(120,220) spread=40 area=(120,20) startSize=0.45 sizeOverLife="0:0 0.2:1.15 0.35:1 1:0.8"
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
    Name : pets/name_tag anchor=top pivot=(0.5,1) pos=(0,-652)
    Growth anchor=top pivot=(0.5,1) pos=(0,-752) size=(900,190)
      Now anchor=top-left pivot=(0,1) size=(140,140)
        + Image sprite=ui/card pixelScale=0.7 hitTarget=false
        Figure anchor=bottom pivot=(0.5,0) pos=(0,30) size=(110,110) scale=(2,2,1)
          + RigImage look=bristle hitTarget=false
          + UIPetInfoIcon figure=@:RigImage
      NowName anchor=bottom-left pivot=(0,0) pos=(-14,4) size=(168,40)
        + Label style=strong fontSize=27 autoSize hitTarget=false
        + UIPetLevelWidget evolutionText=@:Label
      Way anchor=stretch margin=(150,97,200,70)
        + Image sprite=ui/bar_frame pixelScale=0.6 hitTarget=false
        + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
        Fill anchor=stretch margin=(5,5,5,6)
          + Image sprite=ui/bar_fill@sun fillDirection=Right hitTarget=false
      Sizes anchor=stretch margin=(150,-10,200,50)
        + UIObjectPool prefab=pets/level
      Next anchor=top-right pivot=(1,1) size=(140,140)
        + Image sprite=ui/card@sun pixelScale=0.7 hitTarget=false
        Figure anchor=bottom pivot=(0.5,0) pos=(0,30) size=(110,110) scale=(2,2,1)
          + RigImage look=bristle hitTarget=false
          + UIPetInfoIcon figure=@:RigImage
        Unknown anchor=top-right pos=(-8,-8) size=(52,52)
          + Image sprite=pets/unknown keepAspect hitTarget=false
      NextName anchor=bottom-right pivot=(1,0) pos=(10,4) size=(160,40)
        + Label style=strong fontSize=28 autoSize hitTarget=false
        + UIPetLevelWidget evolutionText=@:Label
      Done anchor=top-right pivot=(1,1) size=(130,130)
        + Image sprite=hud/trophy keepAspect hitTarget=false
    Level anchor=top pivot=(0,1) pos=(-440,-962) size=(180,58)
      + Label style=heading fontSize=38 align=Left autoSize hitTarget=false
    Bar anchor=top pivot=(0,1) pos=(-250,-962) size=(690,58)
      + Image sprite=ui/bar_frame hitTarget=false
      + UIFillBarMulti easeTime=0.25 easeType=OutCubic fillBarData=[{imageFill=@Fill maxValue=1}]
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label fontSize=30 hitTarget=false
    Care anchor=top pivot=(0.5,1) pos=(0,-1042) size=(880,130)
      + StackLayout spacing=24 align=Center
      Feed : ui/button size=(428,130)
        + UIButtonLongPress
        + TermLabel term=PetEvent/Feed label=@Label/Text
        Alert anchor=top-right pos=(-6,-2) size=(48,48)
          + UIAnchor prefab=hud/badge
      Adopt : ui/button_orange size=(428,130)
        + TermLabel term=PetEvent/Adopt label=@Label/Text
        Lock anchor=top-right pos=(-16,-12) size=(56,60)
          + UIAnchor prefab=pets/lock
    More anchor=stretch margin=(50,1196,50,44)
      + UITabWidget m_startIndex=0 widgets=[{toggle=@Tabs/Helpers widget=@Pages/Helpers}, {toggle=@Tabs/Offers widget=@Pages/Offers}, {toggle=@Tabs/Friends widget=@Pages/Friends}]
      Tabs anchor=stretch-top pivot=(0.5,1) size=(0,84)
        + StackLayout spacing=14 align=Center
        Helpers : wardrobe/tab size=(280,84)
          Text
            + TermLabel term=PetEvent/Helpers
        Offers : wardrobe/tab size=(280,84)
          Text
            + TermLabel term=Shop/Offers
        Friends : wardrobe/tab size=(280,84)
          Text
            + TermLabel term=PetEvent/Friends
      Pages anchor=stretch margin=(0,104,0,0)
        Helpers anchor=stretch
          + UIWidget
          Trainer : pets/helper anchor=top pivot=(1,1) pos=(-8,-20)
            Icon
              + Image sprite=hud/tower
          Balloons : pets/helper anchor=top pivot=(0,1) pos=(8,-20)
            + TooltipMark
            Icon
              + Image sprite=pets/balloon
            Name
              + TermLabel term=PetEvent/Balloons
        Offers anchor=stretch
          + UIWidget
          + StackLayout spacing=20 align=Center
          A : store/small_cell
          B : store/small_cell
          C : store/small_cell
          Nothing size=(800,80) inactive
            + Label style=body fontSize=34 autoSize hitTarget=false
            + TermLabel term=PetEvent/HasAll
        Friends anchor=stretch
          + UIWidget
          List anchor=top pivot=(0.5,1) pos=(0,-14) size=(900,140)
            + StackLayout spacing=8 align=Center
            + UIObjectPool prefab=pets/small_card
          Nobody anchor=top pivot=(0.5,1) pos=(0,-34) size=(840,80) inactive
            + Label style=body fontSize=34 autoSize hitTarget=false
            + TermLabel term=PetEvent/NoFriends
    LastChance anchor=top pivot=(0.5,1) pos=(0,-1196) size=(860,120) inactive
      + Label style=heading fontSize=38 wrap hitTarget=false
      + TermLabel term=PetEvent/LastChance label=@:Label
