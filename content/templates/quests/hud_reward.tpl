# A reward of the renovation, small, beside the quest button.
Reward size=(80,44)
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Icon anchor=left size=(42,42)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch margin=(42,4,0,4)
    + Label style=heading fontSize=28 autoSize align=Left hitTarget=false
    + UIChestInfoCount countText=@:Label
