OptOut rect
  + Canvas
  + Raycaster
  + UIWidget
  + CCPADialog optInOutToggle=@Panel/Choice confirmButton=@Panel/Confirm
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,620)
    Ribbon
      Title
        + TermLabel term=Legal/OptOut
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Question anchor=top pivot=(0.5,1) pos=(0,-150) size=(680,130)
      + Label style=body fontSize=36 wrap hitTarget=false
      + TermLabel term=Legal/OptOutText
    Choice : ui/switch pos=(0,-20)
      Text
        + TermLabel term=Legal/OptOutPromise
    Confirm : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(380,116)
      Label
        Text
          + TermLabel term=Word/Ok
