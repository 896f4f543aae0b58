# What the player has in the garden.
Counters anchor=top pivot=(0.5,1) size=(1080,150)
  + ResourceViewList resourceViews=(@Gold,@Gems,@Hearts)
  Gold : hud/counter anchor=top-left pivot=(0,1) pos=(96,-30)
    + ResourceView specType=Gold
    Plus inactive
  Gems : hud/counter anchor=top-left pivot=(0,1) pos=(396,-30)
    + ResourceView specType=Gems
    Icon
      + Image sprite=hud/gem
  Hearts : hud/hearts anchor=top-left pivot=(0,1) pos=(696,-30)
