# The layout of a question. Templates that use it add the dialog component.
Dialog rect
  + Canvas
  + Raycaster
  + UIWidget
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,0)
    + StackLayout vertical align=Top spacing=26 padding=(50,108,50,72) fitHeight
    Says : ui/speaker size=(760,270)
      Bear
        + RigImage look=mamabear
    Footnote size=(700,40)
      + Label style=small wrap hitTarget=false
      + FitText width=false height
    Buttons size=(760,116)
      + StackLayout spacing=30 align=Center
      Reject : ui/button_red size=(360,116)
      Accept : ui/button size=(360,116)
