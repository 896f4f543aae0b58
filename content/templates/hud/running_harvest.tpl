Running : hud/running_boost
  + BuffBoostHudButton boostType=HarvestSpd multText=@Disc/Mult timeText=@Time/Text
  Disc
    Icon
      + Image sprite=items/shears
