# Opens the pet of the week.
Pet : hud/live_button
  + PetHudButton button=@:UIButton timerText=@Time/Text anchorAlert=@Alert anchorNew=@New anchorLock=@Lock iconTimer=@Time TooltipPosition=@Icon figure=@Icon/Figure:RigImage
  + Image sprite=ui/round@moss
  Icon size=(92,92) pos=(0,2)
    Figure anchor=bottom pivot=(0.5,0) pos=(0,22) size=(92,92) scale=(2,2,1)
      + RigImage look=bristle clip=still flipX=true hitTarget=false
  Lock anchor=bottom-right pos=(-8,20) size=(48,52)
    + UIAnchor prefab=pets/lock
  Name
    + TermLabel term=Live/Pet
