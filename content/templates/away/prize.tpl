# One thing that the chest holds.
Prize : loot/panel_reward size=(330,110)
  + Image sprite=ui/card hitTarget=false
