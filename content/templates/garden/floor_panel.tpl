# The panel of an open floor: its crop, its income and the next level.
Floor rect
  + Canvas
  + Raycaster
  + UIWidget
  + FloorLevelUpView levelUpWidget=@Panel:UIFloorLevelUpWidget
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(860,1010)
    + UIFloorLevelUpWidget cropInfo=@Crop nameText=@Ribbon/Title levelText=@Level starText=@Star progress=@Bar/Fill starPool=@Stars:UIObjectPool
        starRewardInfoPool=@StarReward:UIObjectPool bonusPool=@Bonuses:UIObjectPool
        uiPrice=@Worth/Row timeText=@Time rateText=@Bears/Text gardenersButton=@Bears maxText=@Max levelUpButton=@Grow:UIButtonLongPress uiCost=@Grow/Cost/Number
    Ribbon size=(690,132)
    Crop : garden/crop_picture anchor=top-left pivot=(0,1) pos=(76,-118)
    Level anchor=top-left pivot=(0,1) pos=(370,-124) size=(410,66)
      + Label style=heading fontSize=52 autoSize align=Left hitTarget=false
    Stars anchor=top-left pivot=(0,1) pos=(366,-196) size=(410,70)
      + StackLayout spacing=4 align=Left
      + UIObjectPool prefab=garden/star activeTransform=@
    Star anchor=top-left pivot=(0,1) pos=(370,-272) size=(310,40)
      + Label style=body fontSize=28 autoSize align=Left hitTarget=false
    StarReward anchor=top-right pivot=(1,1) pos=(-78,-268) size=(90,46)
      + UIObjectPool prefab=quests/hud_reward activeTransform=@
    Bar anchor=top-left pivot=(0,1) pos=(366,-320) size=(410,50)
      + Image sprite=ui/bar_frame pixelScale=0.9 hitTarget=false
      Fill anchor=stretch margin=(7,7,7,8)
        + Image sprite=ui/bar_fill pixelScale=0.9 fillDirection=Right hitTarget=false
    Worth anchor=top pivot=(0.5,1) pos=(0,-404) size=(700,212)
      + Image sprite=ui/card hitTarget=false
      Row : loot/panel_reward anchor=top pivot=(0.5,1) pos=(0,-18) size=(230,84)
    Time anchor=top pivot=(0.5,1) pos=(-176,-530) size=(320,46)
      + Label style=body fontSize=29 autoSize hitTarget=false
    Bears anchor=top pivot=(0.5,1) pos=(162,-512) size=(340,88)
      + Image sprite=ui/tag
      + UIButton
      + SelectableAudioTriggers
      Text anchor=stretch margin=(22,8,60,16)
        + Label style=body fontSize=29 autoSize hitTarget=false
      Arrow anchor=right pivot=(0.5,0.5) pos=(-36,4) size=(34,34)
        + Image sprite=ui/arrow hitTarget=false
    Bonuses anchor=top pivot=(0.5,1) pos=(0,-632) size=(700,70)
      + StackLayout spacing=18 align=Center
      + UIObjectPool prefab=garden/floor_bonus activeTransform=@
    Max anchor=bottom pivot=(0.5,0) pos=(0,62) size=(700,80)
      + Label style=heading fontSize=34 autoSize hitTarget=false
      + TermLabel term=Floor/AtMaxLevel label=@:Label
    Grow : garden/grow_button anchor=bottom pivot=(0.5,0) pos=(0,80)
