# The levels that hearts buy.
Hearts rect
  + Canvas
  + Raycaster
  + UIWidget
  + HeartLvlView scroller=@Panel:HeartLvlScroller heartProgressBar=@Panel/Bar titleText=@Panel/Ribbon/Title nextHeartLvlText=@Panel/Bar/Text howToPlayButton=@Panel/From:UIButton flyFrom=@Panel/Heart flyingHeartPool=@Panel/Flying
  + PanelEntrance panel=@Panel shortHeight=960
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(940,1300)
    + HeartLvlScroller enhancedGrid=@List canvasGroup=@List minorCellPrefab=hearts/cell
    Heart anchor=top pivot=(0.5,1) pos=(-300,-120) size=(130,130)
      + Image sprite=hud/heart keepAspect hitTarget=false
    Bar anchor=top pivot=(0.5,1) pos=(60,-152) size=(560,66)
      + Image sprite=ui/bar_frame hitTarget=false
      + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill@gem fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label hitTarget=false
    From : hud/round_button anchor=top pivot=(0.5,1) pos=(394,-146) size=(78,78)
      Icon size=(50,50)
        + Image sprite=hud/info
    Sources anchor=top pivot=(0.5,1) pos=(0,-258) size=(780,44)
      + Label style=body fontSize=28 autoSize hitTarget=false
      + TermLabel term=Heart/Sources label=@:Label
    List anchor=stretch margin=(56,320,56,60)
      + CanvasGroup alpha=0
      + TolEnhancedGrid
    Flying anchor=stretch
      + UIObjectPool prefab=hearts/flying_heart
