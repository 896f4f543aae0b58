OptOut rect
  + Canvas
  + Raycaster
  + UIWidget
  + CCPADialog optInOutToggle=@Panel/Choice confirmButton=@Panel/Confirm
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(840,0)
    + StackLayout vertical align=Top spacing=26 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Legal/OptOut
    Says : ui/speaker size=(720,240)
      Bear
        + RigImage look=diary
      Bubble
        Text
          + Label hitTarget
          + TermLabel term=Legal/OptOutText
          + TextLinkTrigger text=@ onLinkClicked=@:SmallPrint.Open
          + SmallPrint
    Choice : ui/switch size=(680,96)
      Text
        + TermLabel term=Legal/OptOutPromise
    Confirm : ui/button size=(380,116)
      Label
        Text
          + TermLabel term=Word/Ok
