# What the player can spend, over a panel of the houses.
Purse : hud/counters_home
  + ResourceViewList flyUpPriority=1
