# The daily box: three pieces for the room.
Box anchor=stretch
  + Image sprite=ui/panel@sun
  + UIChallengeInfoGacha availablePanel=@Open openButton=@Open infoButton=@Box/Picture timerPanel=@Done timerText=@Done/Text lootboxInfo=@Box itemCountText=@Text
  Box anchor=stretch
    + UIChestInfoList chestInfos=(@Picture,@Title)
    Picture anchor=left pivot=(0,0.5) pos=(60,0) size=(170,170)
      + Fill color=#00000000
      + UIButton pressScale=0.95
      + SelectableAudioTriggers
      + UIChestInfoIcon anchorIcon=@Icon
      Icon anchor=stretch
        + UIAnchor prefab=ui/chest_icon
      Look anchor=bottom-right pos=(-14,14) size=(56,56)
        + Image sprite=ui/round@moss hitTarget=false
        Mark anchor=stretch
          + Label style=label fontSize=34 text="?" hitTarget=false
    Title anchor=top-left pivot=(0,1) pos=(264,-50) size=(364,52)
      + Label style=heading fontSize=38 align=Left autoSize hitTarget=false
      + UIChestInfoName nameText=@
  Text anchor=top-left pivot=(0,1) pos=(264,-118) size=(340,110)
    + Label style=body fontSize=30 align=TopLeft wrap autoSize hitTarget=false
  Open : ui/button anchor=right pivot=(1,0.5) pos=(-54,0) size=(300,124)
    + TermLabel term=Challenge/BoxOpen label=@Label/Text
  Done anchor=right pivot=(1,0.5) pos=(-80,0) size=(240,66) inactive
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(20,4,20,10)
      + Label style=label fontSize=32 autoSize hitTarget=false
