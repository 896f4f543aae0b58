# A crop of the greenhouse.
Crop rect
  + Canvas
  + Raycaster
  + UIWidget
  + CropLevelUpView cropInfo=@Panel:CropInfoList levelText=@Panel/Bar/Text progressBar=@Panel/Bar progressBarFill=@Panel/Bar/Fill starPool=@Panel/Stars:UIObjectPool uiPrice=@Panel/Brings/Worth timeText=@Panel/Brings/Time
      levelUpButton=@Panel/Grow:UIButtonLongPress uiCost=@Panel/Grow/Cost/Number maxText=@Panel/Max inactiveStarColor=#8C80A070 maxStarColor=#FFD98A
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(800,0)
    + CropInfoList infoList=(@Crop:CropInfoIcon,@Ribbon/Title:CropInfoName)
    + StackLayout vertical align=Top spacing=20 padding=(40,104,40,70) fitHeight
    Ribbon
      Title
        + CropInfoName nameText=@:Label
    Crop : garden/crop_picture
    Stars size=(600,66)
      + StackLayout spacing=4 align=Center
      + UIObjectPool prefab=garden/star activeTransform=@
    Bar size=(560,58)
      + Image sprite=ui/bar_frame hitTarget=false
      + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label hitTarget=false
    Brings size=(700,84)
      + StackLayout spacing=20 align=Center
      Worth : loot/panel_reward size=(230,84)
      Time size=(280,44)
        + Label style=body fontSize=30 autoSize align=Left hitTarget=false
    Grow : garden/grow_button
    Max size=(660,70)
      + Label style=heading fontSize=34 autoSize hitTarget=false
      + TermLabel term=Floor/AtMaxLevel label=@:Label
