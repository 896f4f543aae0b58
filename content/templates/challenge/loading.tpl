# Shown while the challenge waits for the backend.
Loading anchor=center size=(140,140)
  + Image sprite=hud/paw hitTarget=false
  + Spin
