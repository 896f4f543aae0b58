# One place of a bear for gear: what is worn there, or an empty hook.
Slot size=(124,124)
  + AvatarGearSlotView slotButton=@ equippedPanel=@Worn unequippedPanel=@Empty gearInfo=@Worn
  + Image sprite=ui/round
  + UIButton
  + SelectableAudioTriggers
  Worn size=(92,92)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  # The silhouette of the missing piece.
  Empty size=(84,84)
    + Image sprite=wear/strawhat color=#00000026 keepAspect hitTarget=false
