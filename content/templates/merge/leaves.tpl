# The reward of an order.
Leaves size=(102,60)
  + UIChestInfoList chestInfos=(@Icon:UIChestInfo,@Count:UIChestInfo)
  Icon anchor=left pivot=(0,0.5) size=(52,52)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch margin=(56,0,0,0)
    + Label style=strong fontSize=34 align=Left autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label showNumberOnly=true
