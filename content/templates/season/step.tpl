# A step of the pass: its number in the middle, the free reward on the left, the reward of the pass on the right.
Step size=(908,168)
  + BattlePassItemCellView inProgressPanel=@Far progressText=@Far/Text completedPanel=@Number/Done incompletePanel=@Number/Open tierNumText=@Number/Text unlockTierButton=@Buy uiUnlockCost=@Buy/Cost:UIChestInfo topProgressBar=@Above:Fill botProgressBar=@Below:Fill doneColor=#6FA35A openColor=#D9C1A0
      freeChestInfo=@Free/Prize:UIChestInfo freeClaimButton=@Free freeClaimedPanel=@Free/Taken freeCanClaimPanel=@Free/Glow
      premChestInfo=@Premium/Prize:UIChestInfo premClaimButton=@Premium premClaimedPanel=@Premium/Taken premCanClaimPanel=@Premium/Glow premLockedPanel=@Premium/Closed
  Above anchor=top pivot=(0.5,1) size=(18,84)
    + Fill
  Below anchor=bottom pivot=(0.5,0) size=(18,84)
    + Fill
  Free : season/prize anchor=left pivot=(0.5,0.5) pos=(200,0)
  Premium : season/prize anchor=right pivot=(0.5,0.5) pos=(-200,0)
    + Image sprite=ui/card@sun
    Closed anchor=stretch
      + Image sprite=ui/card color=#FFFFFF38 hitTarget=false
      Lock anchor=top-right pos=(-14,-16) size=(58,62)
        + Image sprite=hud/lock keepAspect hitTarget=false
  Number size=(92,92)
    Open anchor=stretch
      + Image sprite=ui/round@linen hitTarget=false
    Done anchor=stretch
      + Image sprite=ui/round@moss hitTarget=false
    Text anchor=stretch margin=(10,8,10,14)
      + Label style=number fontSize=38 autoSize hitTarget=false
  Far anchor=top pivot=(0.5,1) pos=(0,4) size=(150,38)
    + Image sprite=ui/pill pixelScale=0.5 hitTarget=false
    Text anchor=stretch margin=(8,2,8,5)
      + Label style=label fontSize=22 autoSize hitTarget=false
  Buy : ui/button size=(130,56) anchor=bottom pivot=(0.5,0) pos=(0,-2)
    Cost anchor=stretch margin=(8,2,8,8)
      + UIChestInfoList chestInfos=(@Icon,@Count)
      Icon anchor=left pivot=(0,0.5) size=(42,42)
        + UIAnchor prefab=ui/chest_icon
        + UIChestInfoIcon anchorIcon=@:UIAnchor
      Count anchor=stretch margin=(44,0,4,0)
        + Label style=label fontSize=30 autoSize hitTarget=false
        + UIChestInfoCount countText=@:Label showNumberOnly
