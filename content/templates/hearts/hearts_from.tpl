# Explains how to earn hearts.
From rect
  + Canvas
  + Raycaster
  + UIWidget
  + HowToPlayView howToPlay1Text=@Panel/Yard/Text howToPlay2Text=@Panel/House/Text howToPlay3Text=@Panel/Garden/Text
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(860,800)
    Ribbon size=(700,132)
      Title
        + TermLabel term=Heart/From
    Yard anchor=top pivot=(0.5,1) pos=(0,-130) size=(720,186)
      + Image sprite=ui/card hitTarget=false
      Picture anchor=left pivot=(0.5,0.5) pos=(112,4) size=(140,130)
        + Image sprite=yard/flowerbed keepAspect hitTarget=false
      Text anchor=stretch margin=(220,20,30,24)
        + Label style=body fontSize=34 wrap autoSize align=Left hitTarget=false
    House anchor=top pivot=(0.5,1) pos=(0,-336) size=(720,186)
      + Image sprite=ui/card hitTarget=false
      Picture anchor=left pivot=(0.5,0.5) pos=(112,4) size=(140,130)
        + Image sprite=houses/armchair keepAspect hitTarget=false
      Text anchor=stretch margin=(220,20,30,24)
        + Label style=body fontSize=34 wrap autoSize align=Left hitTarget=false
    Garden anchor=top pivot=(0.5,1) pos=(0,-542) size=(720,186)
      + Image sprite=ui/card hitTarget=false
      Picture anchor=left pivot=(0.5,0.5) pos=(112,4) size=(140,130)
        + Image sprite=hud/map keepAspect hitTarget=false
      Text anchor=stretch margin=(220,20,30,24)
        + Label style=body fontSize=34 wrap autoSize align=Left hitTarget=false
