# Buying it for the first time brings a heart.
Heart size=(60,60)
  + Image sprite=hud/heart hitTarget=false
