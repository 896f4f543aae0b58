# After her lunch Mama Bear offers one of three presents, shown over her head.
Mama rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIOverlayWidgetResourceViews anchorResourceViewList=@Purse
  + MamaBearRewardSelectView panelFollow=@Over:FollowObject lootChoiceViews=(@Over/Panel/One,@Over/Panel/Two,@Over/Panel/Three)
  + PanelEntrance panel=@Over/Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Purse anchor=stretch
    + UIAnchor
  Over anchor=center size=(0,0)
    + FollowObject
    Panel : ui/panel_garden anchor=center pivot=(0.2,0) pos=(0,34) size=(940,500)
      Ribbon
        Title
          + TermLabel term=MamaBear/Title
      Tail anchor=(0.2,0,0.2,0) pivot=(0.5,1) pos=(0,10) size=(70,56)
        + Image sprite=ui/tail color=#8FC27C
      Words anchor=top pivot=(0.5,1) pos=(0,-92) size=(820,70)
        + Label style=body fontSize=31 wrap autoSize hitTarget=false
        + TermLabel term=MamaBear/Hello
      One : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(-286,52)
      Two : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(0,52)
      Three : greenhouse/present anchor=bottom pivot=(0.5,0) pos=(286,52)
