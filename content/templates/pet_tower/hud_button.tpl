Tower : hud/round_button size=(112,112)
  + PetTowerHudButton button=@:UIButton
  + Image sprite=ui/round@sun
  Icon
    + Image sprite=hud/tower
