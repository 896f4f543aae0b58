# One of a garden's stars.
Star size=(40,40)
  + Image sprite=hud/star keepAspect hitTarget=false
