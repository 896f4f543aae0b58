# Opens the race, and shows the time that is left.
Race : hud/live_button
  + RaceHudButton button=@:UIButton timerText=@Time/Text anchorIcon=@Icon anchorNew=@New anchorAlert=@Alert
  + Image sprite=ui/round@coral
  Icon size=(80,80)
    + UIAnchor
    + Image color=#00000000
  Name
    + TermLabel term=Live/Race
