# One thing that the chest holds.
Prize : loot/panel_reward size=(330,110)
  + Image sprite=ui/card hitTarget=false
  Icon anchor=left pos=(28,0)
  Count anchor=stretch margin=(112,6,20,10)
