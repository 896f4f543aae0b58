Coin size=(34,34)
  + Image sprite=hud/coin color=#FFFFFFB0 hitTarget=false
