# One of the sweets to find.
Found size=(128,132)
  + CookieCrackerCollectedTreasureView candyRndr=@Candy valueText=@Value
  Candy anchor=top pivot=(0.5,1) pos=(0,-8) size=(108,84)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + TolAssetRenderer material=shadow
  Value anchor=bottom pivot=(0.5,0) pos=(0,0) size=(120,36)
    + Label style=label fontSize=28 hitTarget=false
