Walk size=(96,96)
  + Image sprite=items/boot keepAspect=true hitTarget=false
