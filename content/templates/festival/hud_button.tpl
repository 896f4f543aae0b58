# Opens the festival, and shows the time that is left.
FestivalButton : hud/live_button
  + FestivalHudButton button=@:UIButton timerText=@Time/Text anchorIcon=@Icon anchorAlert=@Alert anchorNew=@New
  + Image sprite=ui/round@sun
  Icon size=(80,80)
    + UIAnchor
    + Image color=#00000000
  Name
    + TermLabel term=Live/Festival
