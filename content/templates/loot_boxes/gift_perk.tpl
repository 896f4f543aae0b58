Gift : loot_boxes/gift
  + UIChestOpeningItemPagePerk anim=@ perkDesc=@Words/Text perkIcon=@Thing
  Thing
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Words
    Text anchor=top size=(820,160)
      + Label style=title fontSize=52 wrap autoSize hitTarget=false
