# The chapter: its gardens one after the other, and the way on.
Map rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenPrestigeView titleText=@Panel/Ribbon/Title scroller=@Panel/List:GardenPrestigeScroller
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(980,1330)
    Ribbon size=(760,132)
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Text anchor=stretch-top pivot=(0.5,1) margin=(80,122,80,-190)
      + Label style=body fontSize=27 wrap autoSize hitTarget=false
      + TermLabel term=Prestige/Text label=@:Label
    List anchor=stretch margin=(54,206,54,330)
      + TolEnhancedGrid spacing=(0,18)
      + GardenPrestigeScroller enhancedGrid=@:TolEnhancedGrid cellPrefab=renovation/map_cell lastCellPrefab=renovation/map_cell_last
    # What a finished garden means for all that the player has.
    Kept anchor=bottom pivot=(0.5,0) pos=(-212,56) size=(410,250)
      + Image sprite=ui/card color=#DDF0C8 hitTarget=false
      Title anchor=top pivot=(0.5,1) pos=(0,-20) size=(350,44)
        + Label style=heading fontSize=30 autoSize hitTarget=false
        + TermLabel term=Prestige/Kept label=@:Label
      What anchor=stretch margin=(28,70,28,28)
        + Label style=body fontSize=25 wrap autoSize hitTarget=false
        + TermLabel term=Prestige/KeptList label=@:Label
    Left anchor=bottom pivot=(0.5,0) pos=(212,56) size=(410,250)
      + Image sprite=ui/card hitTarget=false
      Title anchor=top pivot=(0.5,1) pos=(0,-20) size=(350,44)
        + Label style=heading fontSize=30 autoSize hitTarget=false
        + TermLabel term=Prestige/LeftBehind label=@:Label
      What anchor=stretch margin=(28,70,28,28)
        + Label style=body fontSize=25 wrap autoSize hitTarget=false
        + TermLabel term=Prestige/LeftList label=@:Label
