# A reward or a prize: its picture and how many.
Reward size=(180,180)
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Icon anchor=stretch margin=(12,4,12,50)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) size=(0,50)
    + Label style=heading fontSize=38 autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label
