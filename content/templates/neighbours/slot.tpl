Slot size=(78,78)
  + NeighborGearSlotView equippedPanel=@Worn unequippedPanel=@Empty gearInfo=@Worn
  + Image sprite=ui/round hitTarget=false
  # The silhouette of missing gear.
  Empty size=(50,50)
    + Image sprite=wear/strawhat color=#00000026 keepAspect hitTarget=false
  Worn size=(58,58)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
