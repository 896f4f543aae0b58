# Opens the series of furniture.
Series : hud/live_button
  + DecorSeriesHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert
  + Image sprite=ui/round@moss
  Icon size=(86,86)
    + Image sprite=hud/sofa
  Name
    + TermLabel term=Live/Furniture
