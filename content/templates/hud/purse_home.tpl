# The counters of houses and yard over a panel, with what is won there.
Purse : hud/counters_home anchor=top size=(1080,150) pos=(64,0)
  + ResourceViewList flyUpPriority=1
