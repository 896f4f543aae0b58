# Furniture of one style, sold in three steps.
Series rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + DecorSeriesView titleText=@Panel/Style timerText=@Panel/Time/Text slots=(@Panel/One,@Panel/Two,@Panel/Three)
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_shop size=(940,1330)
    Ribbon
      Title
        + TermLabel term=Series/Ribbon
    Time anchor=top-left pivot=(0,1) pos=(52,-96) size=(200,62)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Style anchor=top-left pivot=(0,1) pos=(274,-92) size=(610,70)
      + Label style=heading fontSize=38 autoSize align=Left hitTarget=false
    One : store/series_card anchor=top pivot=(0.5,1) pos=(0,-186)
    Two : store/series_card anchor=top pivot=(0.5,1) pos=(0,-550)
    Three : store/series_card anchor=top pivot=(0.5,1) pos=(0,-914)
