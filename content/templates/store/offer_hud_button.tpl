# An offer that runs for a while, with the time that is left.
Offer : hud/round_button size=(112,112)
  + StoreOfferHudButton button=@:UIButton anchorIcon=@Icon anchorNew=@New timerText=@Time/Text
  + Image sprite=ui/round@sun
  Icon size=(82,82)
    + UIAnchor
    + Image color=#00000000
  New anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/new
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
