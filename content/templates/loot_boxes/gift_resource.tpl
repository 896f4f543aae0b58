# A resource from a box, with the new total.
Gift : loot_boxes/gift
  + UIChestOpeningItemPageResource anim=@ chestInfo=@:UIChestInfoList resourceInfo=@Words/Count
  + UIChestInfoList chestInfos=(@Thing,@Words)
  Thing
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
  Words
    + UIChestInfoName nameText=@Name descText=@Text
    Name anchor=top size=(820,84)
      + Label style=title fontSize=60 autoSize hitTarget=false
    Count anchor=top pos=(0,-92) size=(500,84)
      + Label style=gain fontSize=72 autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=None
    Text anchor=top pos=(0,-180) size=(760,90)
      + Label style=gain fontSize=32 wrap autoSize hitTarget=false
