# Opens the season pass, and shows the time that is left.
Season : hud/live_button
  + BattlePassHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorNew=@New
  + Image sprite=ui/round@teal
  Icon size=(88,88)
    + Image sprite=hud/season
  Name
    + TermLabel term=Live/Season
