Offer : hud/round_button size=(112,112)
  + BoostHudButton boostType=HarvestSpd button=@:UIButton
  + Image sprite=ui/round@moss
  Icon size=(100,112) pos=(0,6)
    + Image sprite=hud/paw
