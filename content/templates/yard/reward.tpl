Reward size=(190,96)
  + UIChestInfoList chestInfos=(@Icon:UIChestInfo,@Count:UIChestInfo)
  Icon anchor=left pivot=(0,0.5) size=(84,84)
    + UIChestInfoIcon anchorIcon=@:UIAnchor
    + UIAnchor
  Count anchor=stretch margin=(96,0,0,0)
    + Label style=number fontSize=44 align=Left hitTarget=false
    + UIChestInfoCount countText=@:Label showNumberOnly=true
