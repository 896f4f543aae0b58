# Opens the cooking school while it runs.
School : hud/live_button
  + MergeHudButton button=@:UIButton timerText=@Time/Text anchorIcon=@Icon anchorAlert=@Alert anchorNew=@New
  + Image sprite=ui/round@sun
  Icon size=(80,80)
    + UIAnchor
    + Image color=#00000000
  Name
    + TermLabel term=Live/School
