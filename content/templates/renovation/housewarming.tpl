# Neighbours bring presents for the new house: the player chooses one.
Housewarming rect
  + Canvas
  + Raycaster
  + UIWidget
  + HousewarmingPanel presents=@Panel/Presents:UIObjectPool
  + PanelEntrance panel=@Panel
  + GreatMoment sound=quest_done prizes=(@Panel/Presents)
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(1000,0)
    + StackLayout vertical align=Top spacing=20 padding=(40,104,40,70) fitHeight
    Ribbon size=(700,132)
      Title
        + TermLabel term=Housewarming/Title
    Close inactive
    Stage : ui/stage size=(900,380)
      Prop anchor=(0.3,0.06,0.7,0.86)
        + Image sprite=hud/gift
      One
        + RigImage look=poppy clip=cheer
      Two
        + RigImage look=bramble clip=idle
      Four
        + RigImage look=biscuit clip=idle
      Five
        + RigImage look=tansy clip=cheer
    Text size=(820,84)
      + Label style=body fontSize=31 wrap autoSize hitTarget=false
      + TermLabel term=Housewarming/Text label=@:Label
    Presents size=(920,470)
      + StackLayout spacing=18 align=Center
      + UIObjectPool prefab=renovation/present activeTransform=@
