# Opens the daily challenge.
Challenge : hud/live_button
  + ChallengeHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorAlertSmall=@New anchorIcon=@Icon
  + Image sprite=ui/round@lilac
  Icon size=(84,84)
    + UIAnchor prefab=ui/chest_icon
  Name
    + TermLabel term=Live/Room
