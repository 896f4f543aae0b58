# The reward for a number of hearts.
StarReward size=(132,116)
  + Image sprite=ui/card hitTarget=false
  + UIChestInfoList chestInfos=(@Icon,@Count)
  Hearts anchor=left pos=(16,26) size=(56,56)
    + Image sprite=hud/heart hitTarget=false
    Text anchor=stretch margin=(4,4,4,8)
      + Label style=label fontSize=28 autoSize hitTarget=false
  Icon anchor=stretch margin=(40,6,8,36)
    + UIAnchor prefab=ui/chest_icon
    + UIChestInfoIcon anchorIcon=@:UIAnchor
  Count anchor=stretch-bottom pivot=(0.5,0) pos=(12,6) size=(-24,32)
    + Label style=number fontSize=28 autoSize hitTarget=false
    + UIChestInfoCount countText=@:Label showNumberOnly
