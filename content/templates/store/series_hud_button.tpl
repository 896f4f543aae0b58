# The way to the series of furniture.
Series : hud/round_button size=(112,112)
  + DecorSeriesHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert
  + Image sprite=ui/round@moss
  Icon size=(86,86)
    + Image sprite=hud/sofa
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
