# What answers may cost.
Purse : hud/counters_home pos=(64,0)
  + ResourceViewList flyUpPriority=1
