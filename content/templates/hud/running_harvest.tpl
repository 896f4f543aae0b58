Running : hud/running_boost
  + BuffBoostHudButton boostType=HarvestSpd multText=@Disc/Mult timeText=@Time
  Disc
    Icon
      + Image sprite=hud/paw
