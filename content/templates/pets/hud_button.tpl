# The way to the pet of the week.
Pet : hud/round_button size=(112,112)
  + PetHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorNew=@New anchorLock=@Lock iconTimer=@Time TooltipPosition=@Icon
  + Image sprite=ui/round@moss
  Icon size=(92,92) pos=(0,2)
    + Image sprite=hud/pet
  Time anchor=bottom pos=(0,-12) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Lock anchor=bottom-right pos=(-8,20) size=(48,52)
    + UIAnchor prefab=pets/lock
  Alert anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/badge
  New anchor=top-right pos=(-8,-8) size=(44,44)
    + UIAnchor prefab=hud/new
