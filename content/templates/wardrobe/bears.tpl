# Leads to everything about the player's two bears: clothes, gear and neighbours.
Bears rect
  + Canvas
  + Raycaster
  + UIWidget
  + BearsPanel wardrobeButton=@Panel/Wardrobe gearRow=@Panel/Gear wardrobeRow=@Panel/Wardrobe neighborRow=@Panel/Neighbours gear=@Panel/Gear neighbors=@Panel/Neighbours wardrobeAlert=@Panel/Wardrobe/Alert
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(940,920)
    Ribbon
      Title
        + TermLabel term=Hud/Bears
    Gear : wardrobe/bears_row anchor=top pivot=(0.5,1) pos=(0,-140)
      + GearHudButton button=@:UIButton anchorAlert=@Alert
      Icon
        + Image sprite=wear/strawhat
    Wardrobe : wardrobe/bears_row anchor=top pivot=(0.5,1) pos=(0,-374)
      Icon
        + Image sprite=wear/hdflorist
    Neighbours : wardrobe/bears_row anchor=top pivot=(0.5,1) pos=(0,-608)
      + NeighborHudButton button=@:UIButton anchorAlert=@Alert timerTextPanel=@Timer activeTimerText=@Timer/Text inactiveTimerText=@Timer/Rest adsPanel=@Timer/Tea
      Icon
        + Image sprite=hud/paw
      Timer anchor=top-right pivot=(1,1) pos=(-70,-24) size=(180,56)
        + Image sprite=ui/pill hitTarget=false
        Text anchor=stretch margin=(14,4,14,8)
          + Label style=label autoSize hitTarget=false
        # The time until other neighbours come, or sooner with a tea break.
        Rest anchor=stretch margin=(14,4,14,8)
          + Label style=label color=#D9C6D4 autoSize hitTarget=false
        Tea anchor=left pivot=(1,0.5) pos=(-6,0) size=(52,52)
          + Image sprite=items/tea keepAspect hitTarget=false
