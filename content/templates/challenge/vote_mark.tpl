# A vote that is left today.
Mark size=(52,52)
  + Image sprite=hud/paw hitTarget=false
