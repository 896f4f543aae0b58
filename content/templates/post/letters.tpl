# The letters that wait.
Letters rect
  + Canvas
  + Raycaster
  + UIWidget
  + LettersPanel letterPool=@Panel/Pile emptyText=@Panel/Empty
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(920,1090)
    Ribbon
      Title
        + TermLabel term=Post/Title
    Empty size=(700,120)
      + Label style=body fontSize=36 wrap hitTarget=false
      + TermLabel term=Post/Empty
    Pile anchor=stretch margin=(44,110,44,50)
      + StackLayout vertical spacing=14 align=Top
      + UIObjectPool prefab=post/letter
