# A piece in the box, and how many of it are left.
StockCell size=(176,196)
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + UIHouseDecorCell button=@:UIButton decorInfo=@Icon anchorAnimated=@Moves ownedPanel=@Count ownedCountText=@Count/Text anchorAlert=@New
  + SelectableAudioTriggers
  Icon : houses/piece anchor=stretch margin=(18,16,18,34)
  Count anchor=bottom-right pivot=(1,0) pos=(-8,8) size=(64,46)
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(4,2,4,8)
      + Label style=label fontSize=26 autoSize hitTarget=false
  New anchor=top-right pos=(-8,-8) size=(46,46)
    + UIAnchor prefab=hud/badge
  Moves anchor=top-left pos=(6,-6) size=(44,44)
    + UIAnchor prefab=houses/moves
