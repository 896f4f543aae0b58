# The way into the garden of an event.
Event : hud/round_button size=(112,112)
  + LteHudButton button=@:UIButton anchorIcon=@Icon timerText=@Time/Text anchorNew=@New
  + Image sprite=ui/round@moss
  Icon size=(82,82)
    + UIAnchor prefab=ui/chest_icon
    + Image color=#00000000
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  New anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/new
