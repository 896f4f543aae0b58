Hole size=(150,170)
  + Image sprite=events/cookie/hole hitTarget=false
