Gardener size=(96,96)
  + Image sprite=hud/paw keepAspect=true hitTarget=false
