# The way to the pass of the season, with the time that is left.
Season : hud/round_button size=(112,112)
  + BattlePassHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorNew=@New
  + Image sprite=ui/round@teal
  Icon size=(88,88)
    + Image sprite=hud/season
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
  New anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/new
