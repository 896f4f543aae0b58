Running : visitors/running_boost
  + BuffBoostHudButton button=@:UIButton boostType=HarvestSpd multText=@Disc/Mult timeText=@Time/Text
  Disc
    Icon
      + Image sprite=items/shears
