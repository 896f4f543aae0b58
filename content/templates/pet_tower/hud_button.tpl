# Opens the pets' tower while it is there.
Tower : hud/live_button
  + PetTowerHudButton button=@:UIButton
  + Image sprite=ui/round@sun
  Icon
    + Image sprite=hud/tower
  Time inactive
  Name
    + TermLabel term=Live/Tower
