# The crop that a quest asks for.
Crop rect
  + Canvas
  + Raycaster
  + UIWidget
  + CropLevelUpView cropInfo=@Panel:CropInfoList levelText=@Panel/Bar/Text progress=@Panel/Bar/Fill starPool=@Panel/Stars:UIObjectPool uiPrice=@Panel/Worth timeText=@Panel/Time
      levelUpButton=@Panel/Grow:UIButtonLongPress uiCost=@Panel/Grow/Cost/Number maxText=@Panel/Max
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(800,970)
    + CropInfoList infoList=(@Crop:CropInfoIcon,@Ribbon/Title:CropInfoName)
    Ribbon
      Title
        + CropInfoName nameText=@:Label
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Crop : garden/crop_picture anchor=top pivot=(0.5,1) pos=(0,-116)
    Stars anchor=top pivot=(0.5,1) pos=(0,-384) size=(600,70)
      + StackLayout spacing=4 align=Center
      + UIObjectPool prefab=garden/star activeTransform=@
    Bar anchor=top pivot=(0.5,1) pos=(0,-464) size=(560,58)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label hitTarget=false
    Worth : loot/panel_reward anchor=top pivot=(0.5,1) pos=(0,-540) size=(230,84)
    Time anchor=top pivot=(0.5,1) pos=(0,-632) size=(600,44)
      + Label style=body fontSize=30 autoSize hitTarget=false
    Grow : garden/grow_button anchor=bottom pivot=(0.5,0) pos=(0,76)
    Max anchor=bottom pivot=(0.5,0) pos=(0,62) size=(660,70)
      + Label style=heading fontSize=34 autoSize hitTarget=false
      + TermLabel term=Floor/AtMaxLevel label=@:Label
