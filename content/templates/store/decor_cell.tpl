# A piece of the catalogue, how many are in stock, and its price.
DecorCell size=(225,290)
  + CanvasGroup
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + StoreHouseDecorCell button=@:UIButton decorInfo=@:UIHouseDecorInfoList costButton=@Price anchorAlert=@New anchorAnimated=@Moves cellSize=(225,290)
  + UIHouseDecorInfoList infoList=(@Icon,@Owned)
  + SelectableAudioTriggers
  Icon : houses/piece margin=(24,20,24,98)
  Owned anchor=top-right pivot=(1,1) pos=(10,8) size=(148,46)
    + Image sprite=ui/pill pixelScale=0.6 hitTarget=false
    + UIHouseDecorInfoCount hideWhenZero ownedCountPanel=@ ownedCountText=@Text
    Text anchor=stretch margin=(12,2,12,6)
      + Label style=label fontSize=24 autoSize hitTarget=false
  New anchor=top-left pos=(8,-8) size=(46,46)
    + UIAnchor prefab=hud/badge
  Moves anchor=top-left pivot=(0,1) pos=(14,-14) size=(48,48)
    + UIAnchor prefab=store/moves
  Price anchor=bottom pivot=(0.5,0) pos=(0,14) size=(190,80)
    + Image sprite=ui/btn_green pixelScale=0.7 hitTarget=false
    + ButtonInk
    + UICostButton costInfo=@Icon costText=@Count nonAdsCostPanel=@Count notEnoughTextColor=#FFB3A0
    Icon anchor=left pos=(36,5) size=(48,48)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch margin=(64,4,14,16)
      + Label style=button fontSize=32 autoSize hitTarget=false
