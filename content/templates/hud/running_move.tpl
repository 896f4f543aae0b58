Running : hud/running_boost
  + BuffBoostHudButton boostType=MvSpd multText=@Disc/Mult timeText=@Time/Text
  Disc
    Icon
      + Image sprite=items/skates
