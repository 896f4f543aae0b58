# A reward or a prize: its picture and how many.
Reward size=(180,180)
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Icon anchor=stretch margin=(12,4,12,50)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) pos=(0,-14) size=(26,76)
    + Label style=heading fontSize=38 wrap autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label
