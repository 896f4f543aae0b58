# All details of a piece: name, rarity, picture, level, effects and styles.
Info anchor=stretch
  + UIGearInfoList infoList=(@Name,@Rarity,@Icon,@Level,@Perks,@Tags)
  Plate anchor=top pivot=(0.5,1) pos=(0,-230) size=(640,256)
    + Image sprite=ui/card hitTarget=false
  Name anchor=top pivot=(0.5,1) pos=(0,-120) size=(700,60)
    + UIGearInfoName nameText=@
    + Label style=heading fontSize=48 autoSize hitTarget=false
  Rarity anchor=top pivot=(0.5,1) pos=(0,-184) size=(400,44)
    + UIGearInfoRarity rarityText=@ majorColorGraphics=(@)
    + Label style=strong hitTarget=false
  Icon anchor=top pivot=(0.5,1) pos=(0,-236) size=(260,188)
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Level anchor=top pivot=(0.5,1) pos=(-150,-250) size=(84,84)
    + UIGearInfoLevel levelPanel=@Disc levelText=@Disc/Text
    Disc anchor=stretch
      + Image sprite=ui/round@teal hitTarget=false
      Text anchor=stretch margin=(8,4,8,10)
        + Label style=label fontSize=38 autoSize hitTarget=false
  Perks anchor=top pivot=(0.5,1) pos=(0,-500) size=(700,50)
    + UIGearInfoPerks primaryPerkText=@ secondaryPerkTextPool=@More
    + Label style=strong hitTarget=false
    More anchor=top pivot=(0.5,1) pos=(0,-46) size=(700,44)
      + StackLayout vertical align=Top
      + UIObjectPool prefab=wardrobe/perk
  Tags anchor=top pivot=(0.5,1) pos=(0,-424) size=(620,56)
    + UIGearInfoTag tagPool=@
    + StackLayout spacing=16 align=Center
    + UIObjectPool prefab=gear/tag
