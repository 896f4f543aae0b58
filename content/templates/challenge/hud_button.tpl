# The way to the task of the day.
Challenge : hud/round_button size=(112,112)
  + ChallengeHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@New
  + Image sprite=ui/round@lilac
  Icon size=(78,78)
    + Image sprite=houses/armchair
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  New anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
