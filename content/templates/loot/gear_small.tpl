Gear size=(195,195)
  + Image sprite=ui/card hitTarget=false
  + UIGearInfoList infoList=(@Band,@Icon,@Name)
  Band anchor=stretch-top pivot=(0.5,1) pos=(0,-11) size=(-22,9)
    + UIGearInfoRarity majorColorGraphics=(@)
    + Fill hitTarget=false
  Icon anchor=stretch margin=(40,26,40,68)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,11) size=(-18,58)
    + UIGearInfoName nameText=@
    + Label style=body fontSize=22 wrap autoSize hitTarget=false
