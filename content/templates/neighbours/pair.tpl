# Two neighbours with their gear, and how much more gold they bring.
Pair size=(880,330)
  + NeighborCell expansionWeight=1 avatar0=@One avatar1=@Two totalLvlText=@Level goldText=@Gold gearSlots0=(@Head0,@Body0,@Ride0) gearSlots1=(@Head1,@Body1,@Ride1) infoButton=@
    buttonFree=@Free buttonCost=@Cost buttonAds=@Tea
  + Image sprite=ui/card
  + UIButton pressScale=0.98
  + SelectableAudioTriggers
  One anchor=left pivot=(0,0.5) pos=(26,0) size=(200,250)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
  Two anchor=left pivot=(0,0.5) pos=(310,0) size=(200,250)
    + UIAvatarIcon figure=@
    + RigImage look=partner hitTarget=false
  Head0 : neighbours/slot anchor=left pivot=(0,0.5) pos=(222,92)
    + NeighborGearSlotView gearSlot=Head
  Body0 : neighbours/slot anchor=left pivot=(0,0.5) pos=(222,4)
    + NeighborGearSlotView gearSlot=Body
    Empty
      + Image sprite=wear/overalls
  Ride0 : neighbours/slot anchor=left pivot=(0,0.5) pos=(222,-84)
    + NeighborGearSlotView gearSlot=Transport
    Empty
      + Image sprite=items/barrow
  Head1 : neighbours/slot anchor=left pivot=(0,0.5) pos=(492,92)
    + NeighborGearSlotView gearSlot=Head
  Body1 : neighbours/slot anchor=left pivot=(0,0.5) pos=(492,4)
    + NeighborGearSlotView gearSlot=Body
    Empty
      + Image sprite=wear/overalls
  Ride1 : neighbours/slot anchor=left pivot=(0,0.5) pos=(492,-84)
    + NeighborGearSlotView gearSlot=Transport
    Empty
      + Image sprite=items/barrow
  Level anchor=top-right pivot=(1,1) pos=(-26,-26) size=(280,40)
    + Label style=strong fontSize=30 autoSize hitTarget=false
  Gold anchor=top-right pivot=(1,1) pos=(-26,-68) size=(280,80)
    + Label style=heading fontSize=32 wrap autoSize hitTarget=false
  Free : ui/button anchor=bottom-right pivot=(1,0) pos=(-26,34) size=(280,116)
    Label
      Text
        + TermLabel term=Neighbor/Invite
  Cost : ui/cost_button anchor=bottom-right pivot=(1,0) pos=(-26,34) size=(280,132)
    + TermLabel term=Neighbor/Invite label=@Text
  Tea : ui/cost_button_orange anchor=bottom-right pivot=(1,0) pos=(-26,34) size=(280,132)
    + TermLabel term=Neighbor/Invite label=@Text
