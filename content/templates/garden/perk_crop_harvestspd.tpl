Speed size=(96,96)
  + Image sprite=items/shears keepAspect=true hitTarget=false
