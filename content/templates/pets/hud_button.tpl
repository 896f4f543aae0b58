# Opens the pet of the week.
Pet : hud/live_button
  + PetHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorNew=@New anchorLock=@Lock iconTimer=@Time TooltipPosition=@Icon
  + Image sprite=ui/round@moss
  Icon size=(92,92) pos=(0,2)
    + Image sprite=hud/pet
  Lock anchor=bottom-right pos=(-8,20) size=(48,52)
    + UIAnchor prefab=pets/lock
  Name
    + TermLabel term=Live/Pet
