# The daily box in the list of pieces for the room.
BoxCell size=(176,196)
  + Image sprite=ui/card@sun
  + UIChallengeGachaCell gachaInfo=@
  + UIChallengeInfoGacha openButton=@ lootboxInfo=@Picture
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Picture anchor=stretch margin=(18,14,18,54)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Text anchor=stretch-bottom pivot=(0.5,0) pos=(0,12) size=(-16,40)
    + Label style=label fontSize=26 autoSize hitTarget=false
    + TermLabel term=Challenge/Box
