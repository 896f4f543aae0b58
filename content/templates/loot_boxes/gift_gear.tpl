Gift : loot_boxes/gift
  + UIChestOpeningItemPageEquipment anim=@ gearInfo=@:UIGearInfoList
  + UIGearInfoList infoList=(@Thing,@Words/Name,@Words/Rarity,@Words/Perks)
  Thing
    + UIGearInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Words
    Name anchor=top size=(820,84)
      + UIGearInfoName nameText=@
      + Label style=title fontSize=60 autoSize hitTarget=false
    Rarity anchor=top pos=(0,-90) size=(300,62)
      + UIGearInfoRarity rarityText=@Text majorColorGraphics=(@)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(14,2,14,8)
        + Label style=label fontSize=34 autoSize hitTarget=false
    Perks anchor=top pos=(0,-166) size=(760,54)
      + UIGearInfoPerks primaryPerkText=@
      + Label style=gain fontSize=40 autoSize hitTarget=false
