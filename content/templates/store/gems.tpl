# What can be spent here besides pennies.
Gems : hud/counter anchor=stretch
  + ResourceView specType=Gems
  Icon
    + Image sprite=hud/gem
  Plus inactive
