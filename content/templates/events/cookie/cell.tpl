# A cookie. Cracks spread from its middle.
Cookie size=(150,170)
  + CookieCrackerGridView button=@ anim=@ animEvent=@ cookieRndr=@Body crackRndr=@Body/Crack crackSoftMask=@Body/Crack
  + UIButton
  + Animator controller=cookie
  + AnimEvent
  + GraphicSelectable
  Body size=(150,170)
    + Image sprite=events/cookie/plain hitTarget=false
    + TolAssetSpriteRenderer
    Crack anchor=stretch
      + Image sprite=events/cookie/crack hitTarget=false
      + TolAssetSpriteRenderer sprite={path=events/cookie/crack}
      + UISoftMask MaskSprite=events/cookie/crack_mask Blend=0.2
