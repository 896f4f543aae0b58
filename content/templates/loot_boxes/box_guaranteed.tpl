# A box with a single rarity, marked with a star.
Box anchor=stretch
  + Image sprite=chest/closed keepAspect hitTarget=false
  Star anchor=top-right pivot=(0.5,0.5) pos=(-34,-34) size=(96,96)
    + Image sprite=hud/star keepAspect hitTarget=false
