# What lay in the box of the day.
BoxOpen rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeGachaOpeningView itemPool=@Panel/Things rerollButton=@Panel/Again buyButton=@Panel/Take
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(960,900)
    Ribbon
      Title
        + TermLabel term=Challenge/Box
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Chest anchor=top pivot=(0.5,1) pos=(0,-120) size=(260,220)
      + Image sprite=chest/open keepAspect hitTarget=false
    Things anchor=top pivot=(0.5,1) pos=(0,-360) size=(860,230)
      + StackLayout spacing=20 align=Center
      + UIObjectPool prefab=challenge/thing
    Again : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(-210,60) size=(390,130)
      + Image sprite=ui/btn_orange
    Take : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(210,60) size=(390,130)
      Text margin=(26,8,26,22) anchor=stretch
