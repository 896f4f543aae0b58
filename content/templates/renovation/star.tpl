# One of the stars of a garden.
Star size=(40,40)
  + Image sprite=hud/star keepAspect hitTarget=false
