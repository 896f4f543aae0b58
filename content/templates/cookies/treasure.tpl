# A sweet under the cookies, with the light that it brings when it is found.
Sweet size=(10,10)
  + CookieCrackerTreasureView treasureTrans=@Candy candyRndr=@Candy glowCanvasGroup=@Glow raysCanvasGroup=@Rays
  Rays size=(420,420)
    + CanvasGroup
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=40
  Glow size=(300,300)
    + CanvasGroup
    + Image sprite=effects/glow hitTarget=false
  Candy size=(110,110)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
