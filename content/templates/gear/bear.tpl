# A bear with its gear beside it.
Bear size=(450,430)
  + AvatarGearView avatarIcon=@Figure slotViews=(@Head,@Body,@Ride)
  Light anchor=bottom pivot=(0.5,0) pos=(-60,-6) size=(330,400)
    + Image sprite=ui/card hitTarget=false
  Figure anchor=bottom pivot=(0.5,0) pos=(-60,26) size=(300,350)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
  Head : gear/slot anchor=top-right pivot=(1,1) pos=(0,-26)
    + AvatarGearSlotView gearSlot=Head
  Body : gear/slot anchor=top-right pivot=(1,1) pos=(0,-160)
    + AvatarGearSlotView gearSlot=Body
    Empty
      + Image sprite=wear/overalls
  Ride : gear/slot anchor=top-right pivot=(1,1) pos=(0,-294)
    + AvatarGearSlotView gearSlot=Transport
    Empty
      + Image sprite=items/barrow
