# A thing from the box.
Thing size=(250,230)
  + Image sprite=ui/card
  + UIChestInfoList chestInfos=(@Icon)
  Icon anchor=stretch margin=(28,26,28,30)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
