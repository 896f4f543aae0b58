# The endless offer: the current step on top, the next ones below.
Endless rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + EndlessOfferView timerText=@Panel/Time/Text itemViewPrefab=store/endless_step offerPlacements=(@Panel/Steps/First,@Panel/Steps/Second,@Panel/Steps/Third,@Panel/Steps/Fourth)
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Panel : ui/panel_shop size=(920,1440)
    Ribbon
      Title
        + TermLabel term=Endless/Title
    Time anchor=top-left pivot=(0,1) pos=(52,-96) size=(200,62)
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(16,4,16,8)
        + Label style=number fontSize=32 autoSize hitTarget=false
    Text anchor=top-left pivot=(0,1) pos=(274,-92) size=(590,76)
      + Label style=body fontSize=30 wrap autoSize align=Left hitTarget=false
      + TermLabel term=Endless/Text
    Steps anchor=stretch margin=(40,190,40,40)
      First anchor=top pivot=(0.5,0.5) pos=(-40,-130) size=(700,250)
        + EndlessOfferItemPlacement curveToPlacement=@Way itemParent=@Step
        Way anchor=center size=(10,10)
          + BezierCurve points=({place=(80,-284,0) handleOut=(120,90,0)}, {place=(0,0,0) handleIn=(60,-90,0)})
        Step anchor=stretch
      Second anchor=top pivot=(0.5,0.5) pos=(40,-414) size=(700,250)
        + EndlessOfferItemPlacement curveToPlacement=@Way itemParent=@Step
        Way anchor=center size=(10,10)
          + BezierCurve points=({place=(-80,-284,0) handleOut=(-120,90,0)}, {place=(0,0,0) handleIn=(-60,-90,0)})
        Step anchor=stretch
      Third anchor=top pivot=(0.5,0.5) pos=(-40,-698) size=(700,250)
        + EndlessOfferItemPlacement curveToPlacement=@Way itemParent=@Step
        Way anchor=center size=(10,10)
          + BezierCurve points=({place=(80,-284,0) handleOut=(120,90,0)}, {place=(0,0,0) handleIn=(60,-90,0)})
        Step anchor=stretch
      Fourth anchor=top pivot=(0.5,0.5) pos=(40,-982) size=(700,250)
        + EndlessOfferItemPlacement curveToPlacement=@Way itemParent=@Step
        Way anchor=center size=(10,10)
          + BezierCurve points=({place=(-80,-284,0) handleOut=(-120,90,0)}, {place=(0,0,0) handleIn=(-60,-90,0)})
        Step anchor=stretch
