# An unopened box, and how many of its kind there are.
Key size=(126,150)
  + Image color=#00000000
  + UIButton
  + UIChestInfoList chestInfos=(@Icon,@Count,@:UIChestInfoTooltip)
  + UIChestInfoTooltip button=@:UIButton
  Icon anchor=top pivot=(0.5,1) size=(110,104)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) size=(0,46)
    + Label style=strong fontSize=34 autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label
