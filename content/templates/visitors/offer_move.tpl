Offer : hud/round_button size=(112,112)
  + BoostHudButton boostType=MvSpd button=@:UIButton
  + Image sprite=ui/round@teal
  Icon size=(74,74)
    + Image sprite=items/skates
