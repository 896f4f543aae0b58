Star size=(64,64)
  + Image sprite=hud/star keepAspect hitTarget=false
