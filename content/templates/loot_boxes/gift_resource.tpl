# Some of what the player counts, with how much there is now.
Gift : loot_boxes/gift
  + UIChestOpeningItemPageResource anim=@ chestInfo=@:UIChestInfoList resourceInfo=@Words/Count
  + UIChestInfoList chestInfos=(@Thing,@Words/Name)
  Thing
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Words
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
      + UIChestInfoName nameText=@:Label
    Count anchor=top pos=(0,-92) size=(500,84)
      + Label style=gain fontSize=72 autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=None
