# A piece of gear as lists show it: rarity as a band, picture, name and level.
Piece anchor=stretch
  + UIGearInfoList infoList=(@Band,@Icon,@Name,@Level,@Alert)
  Band anchor=stretch-top pivot=(0.5,1) pos=(0,-12) size=(-24,10)
    + UIGearInfoRarity majorColorGraphics=(@)
    + Fill hitTarget=false
  Icon anchor=top pivot=(0.5,1) pos=(0,-34) size=(150,140)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,20) size=(-24,44)
    + UIGearInfoName nameText=@
    + Label style=strong fontSize=27 autoSize hitTarget=false
  Level anchor=top-left pivot=(0,1) pos=(10,-26) size=(62,62)
    + UIGearInfoLevel levelPanel=@Disc levelText=@Disc/Text
    Disc anchor=stretch
      + Image sprite=ui/round@teal hitTarget=false
      Text anchor=stretch margin=(6,4,6,8)
        + Label style=label autoSize hitTarget=false
  Alert anchor=top-right pos=(-20,-20) size=(52,52)
    + UIGearInfoAlert anchorAlert=@
    + UIAnchor prefab=hud/badge
