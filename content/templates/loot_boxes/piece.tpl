# A piece of furniture that a box can contain.
Piece size=(195,195)
  + Image sprite=ui/card hitTarget=false
  + UIChestInfoList chestInfos=(@Icon,@Name)
  Icon anchor=stretch margin=(30,18,30,52)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Name anchor=stretch-bottom pivot=(0.5,0) pos=(0,14) size=(-26,36)
    + Label style=body fontSize=22 autoSize hitTarget=false
    + UIChestInfoName nameText=@:Label
