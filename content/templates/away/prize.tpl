# One item in the chest.
Prize : loot/panel_reward size=(330,110)
  + Image sprite=ui/card hitTarget=false
