# One of the items in a bundle.
Good size=(112,118)
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Icon anchor=stretch margin=(10,0,10,28)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) size=(0,40)
    + Label style=number fontSize=32 autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label showSmallXPrefix
