# A reward in the list of all that was won.
Entry size=(240,236)
  + Image sprite=ui/card hitTarget=false
  + UIChestInfoList chestInfos=(@Icon,@Count,@Name)
  Icon anchor=stretch margin=(44,34,44,76)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon iconType=Large anchorIcon=@:UIAnchor
  Count anchor=top-right pos=(-14,-4) size=(90,50)
    + Label style=strong fontSize=34 autoSize align=Right hitTarget=false
    + UIChestInfoCount countText=@:Label showSmallXPrefix hideWhenSingle panel=@
  Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,14) size=(-24,66)
    + Label style=body fontSize=25 wrap autoSize hitTarget=false
    + UIChestInfoName nameText=@:Label
