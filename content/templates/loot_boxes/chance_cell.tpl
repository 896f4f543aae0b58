# A piece and its probability.
Cell size=(740,84)
  + LootBoxChanceCell cellSize=(740,84) thingInfo=@:UIChestInfoList percentText=@Percent
  + UIChestInfoList chestInfos=(@Icon,@Name)
  Icon anchor=left pivot=(0,0.5) pos=(44,0) size=(74,74)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Name anchor=left pivot=(0,0.5) pos=(136,0) size=(420,60)
    + Label style=body fontSize=28 autoSize align=Left hitTarget=false
    + UIChestInfoName nameText=@:Label
  Percent anchor=right pos=(-34,0) size=(150,50)
    + Label style=body fontSize=30 autoSize align=Right hitTarget=false
