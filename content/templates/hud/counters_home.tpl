# The counters of the houses and the yard.
Counters anchor=stretch-top pivot=(0.5,1) size=(0,150)
  + ResourceViewList resourceViews=(@Honey,@Gems,@Hearts)
  Honey : hud/counter anchor=top-left pivot=(0,1) pos=(96,-30)
    + ResourceView specType=Honey
    Icon
      + Image sprite=hud/honey
    Plus inactive
  Gems : hud/counter anchor=top-left pivot=(0,1) pos=(396,-30)
    + ResourceView specType=Gems
    Icon
      + Image sprite=hud/gem
    Plus inactive
  Hearts : hud/counter anchor=top-left pivot=(0,1) pos=(696,-30)
    + ResourceView specType=Heart
    Icon
      + Image sprite=hud/heart
    Plus inactive
  Passing anchor=bottom pivot=(0.5,1) pos=(0,10) size=(900,72)
    + StackLayout spacing=70 align=Top
