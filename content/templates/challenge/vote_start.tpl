# Opens the voting on others' rooms.
VoteStart anchor=stretch
  + Image sprite=ui/panel@lilac
  + UIChallengeVoteStartWidget votePanel=@Go voteButton=@Go rewardPanel=@Reward uiReward=@Reward timerPanel=@Done timerText=@Left
  Text anchor=top-left pivot=(0,1) pos=(60,-54) size=(520,100)
    + Label style=heading fontSize=36 align=TopLeft wrap hitTarget=false
    + TermLabel term=Challenge/JudgeText
  Left anchor=bottom-left pivot=(0,0) pos=(60,52) size=(300,50)
    + Label style=body fontSize=30 align=Left hitTarget=false
  Reward anchor=right pivot=(1,0.5) pos=(-396,0) size=(90,96)
    + UIChestInfoList chestInfos=(@Icon,@Count)
    Icon anchor=stretch margin=(4,0,4,22)
      + UIAnchor prefab=ui/chest_icon
      + UIChestInfoIcon anchorIcon=@:UIAnchor
    Count anchor=stretch-bottom pivot=(0.5,0) size=(0,34)
      + Label style=number fontSize=28 autoSize hitTarget=false
      + UIChestInfoCount countText=@:Label showNumberOnly
  Go : ui/button anchor=right pivot=(1,0.5) pos=(-44,0) size=(340,124)
    + TermLabel term=Challenge/Judge label=@Label/Text
  Done anchor=right pivot=(1,0.5) pos=(-130,0) size=(130,130) inactive
    + Image sprite=ui/round@moss hitTarget=false
    Tick size=(80,80)
      + Image sprite=ui/tick hitTarget=false
