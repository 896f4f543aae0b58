Till size=(96,96)
  + Image sprite=items/till keepAspect=true hitTarget=false
