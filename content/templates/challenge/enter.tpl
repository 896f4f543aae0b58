# Today's task: who asks, for what, in which style, and the way in.
Enter anchor=stretch
  + Image sprite=ui/panel
  + UIChallengeEnterWidget challengeInfo=@Info enterPanel=@Go enterButton=@Go votePanel=@Waiting voteTimerText=@Waiting/Time
  Info anchor=stretch
    + UIChallengeInfoList infoList=(@Prompt:UIChallengeInfo,@Bear:UIChallengeInfo,@Needs:UIChallengeInfo,@Time:UIChallengeInfo,@Reward:UIChallengeInfo)
    Time anchor=top-left pivot=(0,1) pos=(60,-50) size=(300,60)
      + UIChallengeInfoTimer submitTimerText=@Text
      + Image sprite=ui/pill hitTarget=false
      Text anchor=stretch margin=(20,4,20,8)
        + Label style=label fontSize=30 autoSize hitTarget=false
    Prompt anchor=top-left pivot=(0,1) pos=(60,-140) size=(560,210)
      + UIChallengeInfoPrompt promptText=@:Label
      + Label style=heading fontSize=44 align=TopLeft wrap hitTarget=false
    Bear anchor=top-right pivot=(1,1) pos=(-50,-60) size=(330,420)
      + UIChallengeInfoUnits unitPool=@:UIObjectPool
      + UIObjectPool prefab=challenge/bear
    Needs anchor=top-left pivot=(0,1) pos=(60,-370) size=(560,60)
      + UIChallengeInfoRequirements requireDecorPool=@Tag:UIObjectPool requireText=@Text
      Tag anchor=left pivot=(0,0.5) size=(170,56)
        + UIObjectPool prefab=houses/tag
      Text anchor=stretch margin=(180,0,0,0)
        + Label style=body fontSize=31 align=Left hitTarget=false
    Reward anchor=top-left pivot=(0,1) pos=(60,-446) size=(300,90)
      + UIChallengeInfoRewards completeReward=@Chest:UIChestInfo
      Chest anchor=left pivot=(0,0.5) size=(90,96)
        + UIChestInfoList chestInfos=(@Icon,@Count)
        Icon anchor=stretch margin=(4,0,4,22)
          + UIAnchor prefab=ui/chest_icon
          + UIChestInfoIcon anchorIcon=@:UIAnchor
        Count anchor=stretch-bottom pivot=(0.5,0) size=(0,34)
          + Label style=number fontSize=28 autoSize hitTarget=false
          + UIChestInfoCount countText=@:Label showNumberOnly
  Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,56) size=(460,136)
  Waiting anchor=bottom pivot=(0.5,0) pos=(0,50) size=(860,130)
    Text anchor=top pivot=(0.5,1) size=(860,60)
      + Label style=strong fontSize=36 autoSize hitTarget=false
      + TermLabel term=Challenge/Waiting
    Time anchor=bottom pivot=(0.5,0) size=(860,56)
      + Label style=body fontSize=32 hitTarget=false
