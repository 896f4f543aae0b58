# The garden's counters over a panel, for rewards that are won there.
Purse : hud/counters pos=(64,0)
  + ResourceViewList flyUpPriority=1
  Passing pos=(0,10) size=(900,72)
