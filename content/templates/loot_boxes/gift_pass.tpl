Gift : loot_boxes/gift
  + UIChestOpeningItemPageBattlePass anim=@ nameText=@Words/Name descText=@Words/Text chestInfo=@Thing
  Thing
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Words
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
    Text anchor=top pos=(0,-92) size=(760,110)
      + Label style=gain fontSize=38 wrap autoSize hitTarget=false
