# A sewing pattern, the pieces that it needs, and the button that makes it.
Blueprint rect
  + Canvas
  + Raycaster
  + UIWidget
  + BlueprintCraftView gearInfo=@Panel/Info recipeViewPool=@Panel/Recipe buttonPanel=@Panel/Make craftButton=@Panel/Make
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(880,1240)
    Ribbon
      Title
        + TermLabel term=Gear/Blueprint
    Info : gear/head
    Recipe anchor=bottom pivot=(0.5,0) pos=(0,220) size=(780,260)
      + StackLayout spacing=24 align=Center
      + UIObjectPool prefab=gear/part
    Make : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(420,116)
      Label
        Text
          + TermLabel term=Gear/Make
