# The unread letters.
Letters rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + LettersPanel letterPool=@Panel/Pile emptyText=@Panel/Empty
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel size=(920,0)
    + StackLayout vertical align=Top padding=(44,110,44,60) fitHeight
    Ribbon
      Title
        + TermLabel term=Post/Title
    Empty size=(700,260)
      + Label style=body fontSize=36 wrap hitTarget=false
      + TermLabel term=Post/Empty
    Pile size=(832,0)
      + StackLayout vertical spacing=14 align=Top
      + UIObjectPool prefab=post/letter
