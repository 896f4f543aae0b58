Running : visitors/running_boost
  + BuffBoostHudButton button=@:UIButton boostType=MvSpd multText=@Disc/Mult timeText=@Time/Text
  Disc
    Icon
      + Image sprite=items/skates
