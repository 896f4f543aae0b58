# Prizes of an event's garden.
Won rect
  + Canvas
  + Raycaster
  + UIWidget
  + EventPrizePanel text=@Panel/Text goals=@Panel/Goals
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(960,960)
    Ribbon
      Title
        + TermLabel term=Garden/RacePirate
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Ship anchor=top pivot=(0.5,1) pos=(0,-104) size=(230,230)
      + Image sprite=hud/galley hitTarget=false
    Text anchor=top pivot=(0.5,1) pos=(0,-346) size=(800,100)
      + Label style=body fontSize=36 wrap autoSize hitTarget=false
    Goals anchor=top pivot=(0.5,1) pos=(0,-462) size=(860,270)
      + StackLayout spacing=14 align=Center
      + UIObjectPool prefab=race/goal
    Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(420,130)
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
      + TermLabel term=Race/Take label=@Label/Text
