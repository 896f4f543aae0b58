Prize size=(78,84)
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Icon anchor=stretch margin=(4,0,4,28)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) size=(0,32)
    + Label style=strong fontSize=26 autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label showNumberOnly
