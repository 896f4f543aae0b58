# An outfit that counts in the race; a tick when one of the player's bears wears it.
Outfit size=(150,150)
  + Image sprite=ui/card hitTarget=false
  + UIRaceFeaturedOutfitView outfitInfo=@Icon isEquippedPanel=@Worn lockedPanel=@Closed
  Icon anchor=stretch margin=(14,12,14,16)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
    + UIOutfitInfoIcon iconRndr=@
  Closed anchor=stretch margin=(4,4,4,8)
    + Fill color=#FFF6E2A0
  Worn anchor=bottom-right pos=(-18,20) size=(60,60)
    + Image sprite=ui/round@moss hitTarget=false
    Paw size=(36,36)
      + Image sprite=hud/paw hitTarget=false
