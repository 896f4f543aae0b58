Outfit size=(195,195)
  + Image sprite=ui/card hitTarget=false
  + UIOutfitInfoList infoList=(@Band,@Icon,@Name)
  Band anchor=stretch-top pivot=(0.5,1) pos=(0,-11) size=(-22,9)
    + UIOutfitInfoRarity majorColorGraphics=(@)
    + Fill hitTarget=false
  Icon anchor=stretch margin=(40,24,40,68)
    + UIOutfitInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,11) size=(-18,58)
    + UIOutfitInfoName nameText=@
    + Label style=body fontSize=21 wrap autoSize hitTarget=false
