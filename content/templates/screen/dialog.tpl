# A question with one or two answers.
Dialog rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayDialog titleText=@Panel/Ribbon/Title contentText=@Panel/Content footnoteText=@Panel/Footnote acceptButton=@Panel/Buttons/Accept rejectButton=@Panel/Buttons/Reject
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,640)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Content anchor=stretch margin=(90,130,90,230)
      + Label style=body fontSize=36 wrap hitTarget=false
    Footnote anchor=bottom pivot=(0.5,0) pos=(0,196) size=(700,40)
      + Label style=small hitTarget=false
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,60) size=(740,116)
      + StackLayout spacing=36 align=Center
      Reject : ui/button_red size=(330,116)
      Accept : ui/button size=(330,116)
