# A bear before the mirror, with its places beside it.
Bear size=(450,430)
  + AvatarOutfitView avatarIcon=@Figure slotViews=(@Head,@Body,@Hand)
  Light anchor=bottom pivot=(0.5,0) pos=(-60,-6) size=(330,400)
    + Image sprite=ui/card hitTarget=false
  Figure anchor=bottom pivot=(0.5,0) pos=(-60,26) size=(300,350)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
  Head : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-26)
    + AvatarOutfitSlotView outfitSlot=Head
  Body : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-160)
    + AvatarOutfitSlotView outfitSlot=Body
    Empty
      + Image sprite=wear/overalls
  Hand : wardrobe/slot anchor=top-right pivot=(1,1) pos=(0,-294)
    + AvatarOutfitSlotView outfitSlot=Hand
    Empty
      + Image sprite=wear/can
