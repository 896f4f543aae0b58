# The way to the race, with the time that is left.
Race : hud/round_button size=(112,112)
  + RaceHudButton button=@:UIButton timerText=@Time/Text anchorIcon=@Icon anchorNew=@New anchorAlert=@Alert
  + Image sprite=ui/round@coral
  Icon size=(80,80)
    + UIAnchor
    + Image color=#00000000
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  New anchor=top-right pos=(-8,-8) size=(52,52)
    + UIAnchor prefab=hud/new
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
