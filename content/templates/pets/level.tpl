# A size of the growing pet, and its reward.
Level anchor=left pivot=(0.5,0.5) size=(112,150)
  + UIPetLevelWidget levelText=@Number/Text rewardInfo=@Present:UIChestInfo rewardComplete=@Tick
  Present size=(96,96) anchor=top pivot=(0.5,1)
    + UIChestInfoList chestInfos=(@Icon,@Count)
    Icon anchor=stretch margin=(8,0,8,16)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch-bottom pivot=(0.5,0) size=(0,34)
      + Label style=number fontSize=28 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label hideWhenSingle showNumberOnly
  Tick : ui/done anchor=top pivot=(0.5,1) pos=(36,12)
  Number anchor=bottom pivot=(0.5,0) size=(54,54)
    + Image sprite=ui/round@linen hitTarget=false
    Text anchor=stretch margin=(6,4,6,8)
      + Label style=number fontSize=28 autoSize hitTarget=false
