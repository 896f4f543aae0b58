# The way to the cooking school, while there is one.
School : hud/live_button
  + MergeHudButton button=@:UIButton timerText=@Time/Text anchorIcon=@Icon anchorAlert=@Alert anchorNew=@New
  + Image sprite=ui/round@sun
  Icon size=(80,80)
    + UIAnchor
    + Image color=#00000000
  Name
    + TermLabel term=Live/School
