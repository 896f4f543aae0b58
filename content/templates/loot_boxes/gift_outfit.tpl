Gift : loot_boxes/gift
  + UIChestOpeningItemPageOutfit anim=@ outfitInfo=@:UIOutfitInfoList levelInfo=@Words/Level chestInfo=@Words/Count
  + UIOutfitInfoList infoList=(@Thing,@Words/Name,@Words/Rarity)
  Thing
    + UIOutfitInfoIcon iconRndr=@
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Words
    Name anchor=top size=(820,84)
      + UIOutfitInfoName nameText=@
      + Label style=title fontSize=60 autoSize hitTarget=false
    Rarity anchor=top pos=(-110,-90) size=(260,62)
      + UIOutfitInfoRarity rarityText=@Text majorColorGraphics=(@)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(14,2,14,8)
        + Label style=label fontSize=34 autoSize hitTarget=false
    Count anchor=top pos=(130,-84) size=(200,70)
      + Label style=gain fontSize=54 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label
    Level anchor=top pos=(0,-168) size=(460,60)
      + UIOutfitInfoLevel shardsCountText=@Text shardsBar=@ noShardsColor=#D9C6D4 hasShardsColor=#FFFFFF canLevelColor=#FFE07A
      + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch margin=(12,2,12,6)
        + Label style=label autoSize hitTarget=false
