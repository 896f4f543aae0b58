Hole size=(150,170)
  + Image sprite=cookies/hole hitTarget=false
