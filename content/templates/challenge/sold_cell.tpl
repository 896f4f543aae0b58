# A piece for sale that would fit the room.
SoldCell size=(176,196)
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + UIHouseDecorCell button=@:UIButton decorInfo=@Icon costButton=@Price:UICostButton
  + SelectableAudioTriggers
  Icon : houses/piece anchor=stretch margin=(18,12,18,62)
  Price anchor=bottom pivot=(0.5,0) pos=(0,10) size=(150,60)
    + Image sprite=ui/btn_orange pixelScale=0.5 hitTarget=false
    + ButtonInk
    + UICostButton costInfo=@Icon costText=@Count nonAdsCostPanel=@Count enoughTextColor=#FFF6DC notEnoughTextColor=#FFB3A0
    Icon anchor=left pos=(30,4) size=(38,38)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(52,4,12,12)
      + Label style=button_orange fontSize=28 autoSize hitTarget=false
