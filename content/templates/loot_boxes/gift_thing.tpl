Gift : loot_boxes/gift
  + UIChestOpeningItemPage anim=@ chestInfo=@:UIChestInfoList
  + UIChestInfoList chestInfos=(@Thing,@Words/Name,@Words/Count)
  Thing
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Words
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
      + UIChestInfoName nameText=@:Label
    Count anchor=top pos=(0,-92) size=(500,84)
      + Label style=gain fontSize=64 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label
