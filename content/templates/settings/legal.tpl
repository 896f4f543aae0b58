Legal rect
  + Canvas
  + Raycaster
  + UIWidget
  + UILegalView termsButton=@Panel/Buttons/Terms privacyButton=@Panel/Buttons/Privacy ccpaButton=@Panel/Buttons/OptOut
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(760,0)
    + StackLayout vertical align=Top padding=(50,112,50,76) fitHeight
    Ribbon
      Title
        + TermLabel term=Legal/Title
    Buttons size=(560,0)
      + StackLayout vertical=true spacing=28 align=Top fitHeight
      Terms : ui/button size=(520,116)
        Label
          Text
            + TermLabel term=Legal/Terms
      Privacy : ui/button size=(520,116)
        Label
          Text
            + TermLabel term=Legal/Privacy
      OptOut : ui/button_orange size=(520,116)
        Label
          Text
            + TermLabel term=Legal/OptOut
      Delete : ui/button_red size=(520,116)
        + DeleteGardenButton button=@:UIButton
        Label
          Text
            + TermLabel term=Settings/DeleteAccount
