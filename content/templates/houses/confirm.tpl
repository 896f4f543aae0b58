# Asks whether the house is ready to be handed over.
Confirm rect
  + Canvas
  + Raycaster
  + UIWidget
  + HouseCompleteConfirmDialog unitInfo=@Panel/Bear:UIUnitInfo confirmButton=@Panel/Buttons/Yes cancelButton=@Panel/Buttons/No
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(860,640)
    Ribbon
      Title
        + TermLabel term=House/ReadyTitle
    Bear anchor=top pivot=(0.5,1) pos=(0,-100) size=(220,260)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Words anchor=top pivot=(0.5,1) pos=(0,-372) size=(700,60)
      + Label style=body fontSize=34 autoSize hitTarget=false text=""
      + TermLabel term=House/ReadyText label=@:Label
    Buttons anchor=bottom pivot=(0.5,0) pos=(0,56) size=(740,116)
      + StackLayout spacing=36 align=Center
      No : ui/button_orange size=(330,116)
        + TermLabel term=House/NotYet label=@Label/Text
      Yes : ui/button size=(330,116)
        + TermLabel term=House/HandOver label=@Label/Text
