Gift : loot_boxes/gift
  + UIChestOpeningItemPage anim=@ chestInfo=@:UIChestInfoList
  + UIChestInfoList chestInfos=(@Thing,@Words,@Words/Count)
  Thing
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
  Words
    + UIChestInfoName nameText=@Name descText=@Text
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
    Count anchor=top pos=(0,-92) size=(500,84)
      + Label style=gain fontSize=64 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label
    Text anchor=top pos=(0,-176) size=(760,90)
      + Label style=gain fontSize=32 wrap autoSize hitTarget=false
