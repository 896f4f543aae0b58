# A cookie, as large as its place in the tray. Cracks spread from its middle.
Cookie size=(138,160)
  + CookieCrackerGridView button=@ anim=@ animEvent=@ cookieRndr=@Body crackRndr=@Body/Crack crackSoftMask=@Body/Crack
  + UIButton
  + Animator controller=cookie
  + AudioTrigger
  + AnimEvent
  + GraphicSelectable isHexagon
  Body size=(150,170)
    + Image sprite=cookies/plain hitTarget=false
    + TolAssetSpriteRenderer
    Crack anchor=stretch
      + Image sprite=cookies/crack hitTarget=false
      + TolAssetSpriteRenderer sprite={path=cookies/crack}
      + UISoftMask MaskArea=/Body MaskSprite=cookies/crack_mask Blend=0.2
