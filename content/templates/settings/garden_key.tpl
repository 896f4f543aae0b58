# How to open the account on another computer: with a recovery key, or with a copy of the folder.
GardenKey rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenKeyCard explanation=@Panel/Says/Bubble/Text taken=@Panel/Taken/Text copyButton=@Panel/Taken answer=@Panel/Answer field=@Panel/Field doneButton=@Panel/Done
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(860,0)
    + StackLayout vertical align=Top spacing=30 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Settings/GardenKey
    Says : ui/speaker size=(740,230)
    Taken size=(700,100)
      + Image sprite=ui/card
      + UIButton pressScale=0.97
      + SelectableAudioTriggers
      Text anchor=stretch margin=(24,8,24,8)
        + Label style=strong fontSize=46 autoSize hitTarget=false
    Answer size=(700,56)
      + Label style=body fontSize=34 autoSize hitTarget=false
    Field : ui/field size=(700,120)
      + TextField onSubmit=/Panel/Done:UIButton.OnClick
      Text
        + Label style=strong
    Done : ui/button size=(380,116)
      Label
        Text
          + TermLabel term=Button/Open
