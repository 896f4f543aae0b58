# The number of gems, for dialogs with a price in gems.
Gems : hud/counter size=(236,72) anchor=left pivot=(0,0.5) pos=(50,0)
  + ResourceView specType=Gems
  Icon
    + Image sprite=hud/gem
  Plus inactive
