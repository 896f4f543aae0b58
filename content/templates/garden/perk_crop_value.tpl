Value size=(96,96)
  + Image sprite=hud/star keepAspect=true hitTarget=false
