# A day of the streak with its stamp.
Day size=(112,180)
  + DailyStreakCellView dayLabelText=@Name emptyPanel=@Empty stampPanel=@Stamp stampRoot=@Stamp/Print missedPanel=@Missed patchPanel=@Patch currentDayPanel=@Today
  Today anchor=stretch margin=(-4,-4,-4,-4)
    + Image sprite=ui/card color=#FFE39B hitTarget=false
  Name anchor=stretch-top pivot=(0.5,1) size=(0,44) pos=(0,-8)
    + Label style=body fontSize=28 autoSize hitTarget=false
  Empty anchor=bottom pivot=(0.5,0) pos=(0,18) size=(96,96)
    + Image sprite=ui/round@linen hitTarget=false
  Stamp anchor=bottom pivot=(0.5,0) pos=(0,18) size=(96,96)
    + Image sprite=ui/round@linen hitTarget=false
    Print anchor=stretch
      + Image sprite=ui/round@moss hitTarget=false
      Paw anchor=center pos=(0,2) size=(62,62)
        + Image sprite=hud/paw keepAspect hitTarget=false
  Missed anchor=bottom pivot=(0.5,0) pos=(0,18) size=(96,96)
    + Image sprite=ui/round@lilac hitTarget=false
  Patch anchor=bottom pivot=(0.5,0) pos=(0,18) size=(96,96)
    + Image sprite=ui/round@coral hitTarget=false
    Heart anchor=center pos=(0,2) size=(62,62)
      + Image sprite=hud/heart keepAspect hitTarget=false
