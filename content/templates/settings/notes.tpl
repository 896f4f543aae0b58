# What the game records for analytics, and the switch for it.
Notes rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlay
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,0)
    + StackLayout vertical align=Top spacing=20 padding=(60,108,60,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Legal/Privacy
    Says : ui/speaker size=(720,270)
      Bear
        + RigImage look=diary
      Bubble
        Text
          + TermLabel term=Legal/PrivacyText
    Local size=(680,0)
      + Label style=small fontSize=30 wrap hitTarget=false
      + FitText width=false height
      + SharedDataLabel term=Settings/Local
    Choice : ui/switch size=(680,96)
      + NotesSwitch toggle=@
      Text
        + TermLabel term=Legal/KeepNotes
