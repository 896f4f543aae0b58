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
  Empty size=(56,56)
    + Image sprite=ui/plus hitTarget=false
