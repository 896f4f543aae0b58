# One place of a bear's body: what is worn there, or an empty hook.
Slot size=(124,124)
  + AvatarOutfitSlotView slotButton=@ equippedPanel=@Worn unequippedPanel=@Empty outfitInfo=@Worn
  + Image sprite=ui/round
  + UIButton
  + SelectableAudioTriggers
  Worn size=(92,92)
    + UIOutfitInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  # The silhouette of the missing piece.
  Empty size=(84,84)
    + Image sprite=wear/strawhat color=#00000026 keepAspect hitTarget=false
