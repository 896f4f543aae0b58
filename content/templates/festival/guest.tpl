# The baker asks whether the player has time for a game.
Guest rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayDialog contentText=@Panel/Speaker/Bubble/Text acceptButton=@Panel/Play rejectButton=@Panel/Later
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(900,0)
    + StackLayout vertical align=Top spacing=24 padding=(60,110,60,76) fitHeight
    Ribbon
      Title
        + TermLabel term=Unit/Baker
    Speaker : ui/speaker size=(760,240)
      Bear
        + RigImage look=baker
    Play : ui/button size=(480,124)
      + TermLabel term=Festival/Play label=@Label/Text
    Later : ui/button_orange size=(480,108)
      + TermLabel term=Festival/Later label=@Label/Text
