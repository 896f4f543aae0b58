# The chapter's map: its gardens along a path, and the way to the next chapter.
Map rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenPrestigeView titleText=@Panel/Ribbon/Title scroller=@Panel/List:GardenPrestigeScroller
  + PanelEntrance panel=@Panel shortHeight=1130
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(980,1374)
    Ribbon pos=(-10,64) size=(860,132)
    List anchor=stretch margin=(55,96,55,318)
      + TolEnhancedGrid
      + GardenPrestigeScroller enhancedGrid=@:TolEnhancedGrid cellPrefab=renovation/map_cell lastCellPrefab=renovation/map_cell_last
    Edge anchor=stretch margin=(42,83,42,305)
      + Image sprite=ui/stage_frame hitTarget=false
    # What a renovation brings.
    Renown anchor=bottom pivot=(0.5,0) pos=(0,252) size=(848,44)
      + Label style=heading fontSize=32 autoSize hitTarget=false
    # What the player keeps after a renovation.
    Kept anchor=bottom pivot=(0.5,0) pos=(-220,62) size=(424,182)
      + Image sprite=ui/card color=#DDF0C8 hitTarget=false
      Title anchor=top pivot=(0.5,1) pos=(0,-14) size=(360,44)
        + Label style=heading fontSize=30 autoSize hitTarget=false
        + TermLabel term=Prestige/Kept label=@:Label
      What anchor=stretch margin=(24,58,24,18)
        + Label style=body fontSize=25 wrap autoSize hitTarget=false
        + TermLabel term=Prestige/KeptList label=@:Label
    Left anchor=bottom pivot=(0.5,0) pos=(220,62) size=(424,182)
      + Image sprite=ui/card hitTarget=false
      Title anchor=top pivot=(0.5,1) pos=(0,-14) size=(360,44)
        + Label style=heading fontSize=30 autoSize hitTarget=false
        + TermLabel term=Prestige/LeftBehind label=@:Label
      What anchor=stretch margin=(24,58,24,18)
        + Label style=body fontSize=25 wrap autoSize hitTarget=false
        + TermLabel term=Prestige/LeftList label=@:Label
