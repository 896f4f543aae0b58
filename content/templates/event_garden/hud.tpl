# Opens the garden of an event.
Event : hud/live_button
  + LteHudButton button=@:UIButton anchorIcon=@Icon timerText=@Time/Text anchorNew=@New
  + Image sprite=ui/round@moss
  Icon size=(82,82)
    + UIAnchor prefab=ui/chest_icon
    + Image color=#00000000
  Name
    + TermLabel term=Hud/Garden
