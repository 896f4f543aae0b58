# An amount such as "+3" with its picture.
Label size=(300,90)
  + CanvasGroup
  + FlyingLootLabelView Label=@Count IconInfo=@Icon releaseOnGameStateChange
  Icon anchor=left pos=(60,0) size=(84,84)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch margin=(152,0,0,0)
    + Label style=gain align=Left hitTarget=false
