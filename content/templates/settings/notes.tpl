# What the game writes down, and whether it may.
Notes rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlay
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,800)
    Ribbon
      Title
        + TermLabel term=Legal/Privacy
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Text anchor=top pivot=(0.5,1) pos=(0,-140) size=(680,260)
      + Label style=body fontSize=36 wrap hitTarget=false
      + TermLabel term=Legal/PrivacyText
    Local anchor=top pivot=(0.5,1) pos=(0,-420) size=(680,110)
      + Label style=small fontSize=30 wrap hitTarget=false
      + TermLabel term=Settings/Local
    Choice : ui/switch anchor=bottom pivot=(0.5,0) pos=(0,130) size=(680,96)
      + NotesSwitch toggle=@
      Text
        + TermLabel term=Legal/KeepNotes
