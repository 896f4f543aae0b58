# The way to the task of the day.
Challenge : hud/round_button size=(112,112)
  + ChallengeHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Verdict anchorAlertSmall=@New anchorIcon=@Icon
  + Image sprite=ui/round@lilac
  Icon size=(84,84)
    + UIAnchor prefab=ui/chest_icon
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Verdict anchor=top-right pos=(-8,-8) size=(48,48)
    + UIAnchor prefab=hud/badge
  New anchor=top pos=(0,-2) size=(86,36)
    + UIAnchor prefab=houses/new_label
