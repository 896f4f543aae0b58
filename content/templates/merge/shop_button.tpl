# Opens the shop with the school's furniture.
Shop : hud/round_button size=(116,116)
  + Image sprite=ui/round@coral
  + UIMergeEventStoreButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert
  Icon size=(78,78)
    + Image sprite=hud/sofa
  Time anchor=bottom pos=(0,-10) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  # Shown when the player can afford a piece.
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
