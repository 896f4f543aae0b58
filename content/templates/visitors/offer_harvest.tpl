Offer : hud/round_button size=(112,112)
  + BoostHudButton boostType=HarvestSpd button=@:UIButton
  + Image sprite=ui/round@moss
  Icon size=(74,78)
    + Image sprite=items/shears
