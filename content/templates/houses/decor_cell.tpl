# A piece of decor with its price; a tick when it is in its place.
DecorCell size=(206,372)
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + UIHouseDecorCell button=@:UIButton decorInfo=@Piece ownedPanel=@Done costButton=@Price:UICostButton
  + SelectableAudioTriggers
  Piece anchor=stretch
    + UIHouseDecorInfoList infoList=(@Icon,@Hearts)
    Icon : houses/piece anchor=top pivot=(0.5,1) pos=(0,-26) size=(170,190)
    Hearts : houses/heart_badge anchor=top-right pos=(-12,-12)
  Price anchor=bottom pivot=(0.5,0) pos=(0,22) size=(178,84)
    + Image sprite=ui/btn_orange pixelScale=0.7 hitTarget=false
    + ButtonInk
    + UICostButton costInfo=@Icon costText=@Count nonAdsCostPanel=@Count enoughTextColor=#FFF6DC notEnoughTextColor=#FFB3A0
    Icon anchor=left pos=(40,6) size=(50,50)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(72,6,16,18)
      + Label style=button_orange fontSize=34 autoSize hitTarget=false
  Done anchor=bottom pivot=(0.5,0) pos=(0,26) size=(84,84) inactive
    + Image sprite=ui/round@moss hitTarget=false
    Tick anchor=center pos=(0,3) size=(56,56)
      + Image sprite=ui/tick hitTarget=false
