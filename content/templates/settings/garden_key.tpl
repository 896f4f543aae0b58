# How the garden gets to another computer: by a key, or in its folder.
GardenKey rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenKeyCard explanation=@Panel/Says/Bubble/Text folder=@Panel/Folder/Text field=@Panel/Field doneButton=@Panel/Done
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(860,0)
    + StackLayout vertical align=Top spacing=30 padding=(50,108,50,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Settings/GardenKey
    Says : ui/speaker size=(740,230)
    Field : ui/field size=(700,120)
      + TextField onSubmit=/Panel/Done:UIButton.OnClick
      Text
        + Label style=strong
    Folder size=(700,100)
      + Image sprite=ui/card hitTarget=false
      Text anchor=stretch margin=(24,8,24,8)
        + Label style=small fontSize=32 autoSize hitTarget=false
    Done : ui/button size=(380,116)
      Label
        Text
          + TermLabel term=Button/Open
