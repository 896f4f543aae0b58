# A patch that repairs a missed day of the streak.
Patch size=(96,96)
  + DailyStreakRepairChargeSlotView filledPanel=@Filled
  + Image sprite=ui/round@linen hitTarget=false
  Filled anchor=center pos=(0,2) size=(72,72)
    + Image sprite=hud/heart keepAspect hitTarget=false
