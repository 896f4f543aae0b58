Star size=(34,34)
  + Image sprite=hud/star keepAspect hitTarget=false
