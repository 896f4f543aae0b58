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
    List anchor=stretch margin=(54,206,54,60)
      + TolEnhancedGrid spacing=(0,18)
      + GardenPrestigeScroller enhancedGrid=@:TolEnhancedGrid cellPrefab=panels/map_cell lastCellPrefab=panels/map_cell_last
