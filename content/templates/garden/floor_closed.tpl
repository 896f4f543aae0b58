# A closed floor: its price, and when the player will have the gold.
Floor rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + FloorUnlockView unlockWidget=@Panel:UIFloorUnlockWidget
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_garden size=(800,860)
    + UIFloorUnlockWidget cropInfo=@Crop nameText=@Ribbon/Title timeText=@Time progress=@Bar/Fill uiCost=@Price unlockButton=@Open:UIButton
    Ribbon size=(690,132)
    Crop : garden/crop_picture anchor=top pivot=(0.5,1) pos=(0,-118)
    Price : loot/panel_reward anchor=top pivot=(0.5,1) pos=(0,-392) size=(230,84)
    Bar anchor=top pivot=(0.5,1) pos=(0,-486) size=(560,56)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
    Time anchor=top pivot=(0.5,1) pos=(0,-556) size=(660,44)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Open : ui/button anchor=bottom pivot=(0.5,0) pos=(0,74) size=(420,126)
      + TermLabel term=Button/Open label=@Label/Text
