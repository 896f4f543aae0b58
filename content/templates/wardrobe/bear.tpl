# A bear at the mirror, with its slots beside it.
Bear size=(450,430)
  + AvatarOutfitView avatarIcon=@Figure slotViews=(@Head,@Body,@Hand,@Pet)
  Light anchor=bottom pivot=(0.5,0) pos=(-60,-6) size=(330,400)
    + Image sprite=ui/card hitTarget=false
  Figure anchor=bottom pivot=(0.5,0) pos=(-60,26) size=(300,350)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
  Head : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-34) scale=0.8
    + AvatarOutfitSlotView outfitSlot=Head
  Body : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-136) scale=0.8
    + AvatarOutfitSlotView outfitSlot=Body
    Empty
      + Image sprite=wear/overalls
  Hand : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-238) scale=0.8
    + AvatarOutfitSlotView outfitSlot=Hand
    Empty
      + Image sprite=wear/can
  # The pet that accompanies the bear, beside it, where wheelbarrows and kites have room.
  Pet anchor=top-right pivot=(1,1) pos=(0,-340) size=(124,124) scale=0.8
    + AvatarOutfitPetSlotView outfitSlot=Pet slotButton=@ equippedPanel=@Worn unequippedPanel=@Empty availablePetPanel=@More petInfo=@Worn
    + Image sprite=ui/round
    + UIButton
    + SelectableAudioTriggers
    Worn anchor=bottom pivot=(0.5,0) pos=(0,12) size=(176,176)
      + UIPetInfoIcon figure=@
      + RigImage look=bristle hitTarget=false
    Empty size=(66,66)
      + Image sprite=hud/paw color=#00000026 keepAspect hitTarget=false
    More anchor=top-right pos=(-14,-14) size=(44,44)
      + Image sprite=ui/plus hitTarget=false
