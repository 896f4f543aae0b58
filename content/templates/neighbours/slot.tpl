Slot size=(78,78)
  + NeighborGearSlotView equippedPanel=@Worn gearInfo=@Worn
  + Image sprite=ui/round hitTarget=false
  Worn size=(58,58)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
