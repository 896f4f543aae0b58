# The counters of houses and yard over a panel, for rewards that are won there.
Purse : hud/counters_home anchor=top size=(1080,150) pos=(64,0)
  + ResourceViewList flyUpPriority=1
