# One more pair to judge today.
Mark size=(52,52)
  + Image sprite=hud/paw hitTarget=false
