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
  Empty size=(56,56)
    + Image sprite=ui/plus hitTarget=false
