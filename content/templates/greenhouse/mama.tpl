# Mama Bear is awake: one of three presents.
Mama rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + MamaBearRewardSelectView lootChoiceViews=(@Panel/One,@Panel/Two,@Panel/Three)
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor prefab=hud/purse
  Panel : ui/panel_garden size=(900,1140)
    Ribbon
      Title
        + TermLabel term=MamaBear/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Figure anchor=top pivot=(0.5,1) pos=(-240,-120) size=(320,340)
      + RigImage look=mamabear clip=idle hitTarget=false
    Words anchor=top pivot=(0.5,1) pos=(140,-180) size=(430,220)
      + Label style=body fontSize=33 wrap autoSize hitTarget=false
      + TermLabel term=MamaBear/Hello
    One : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(0,400)
    Two : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(0,230)
    Three : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(0,60)
