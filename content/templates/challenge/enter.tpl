# Today's challenge: who sets it, its theme and style, its reward, and the button that starts it.
Enter anchor=stretch
  + Image sprite=ui/panel@lilac
  + UIChallengeEnterWidget challengeInfo=@Info enterPanel=@Go enterButton=@Go votePanel=@Waiting voteTimerText=@Waiting/Time ratingText=@Rating
  Paper anchor=stretch margin=(34,34,34,40)
    + Image sprite=ui/paper_hearts mode=Tiled color=#A98AD024 hitTarget=false
  Info anchor=stretch
    + UIChallengeInfoList infoList=(@Prompt:UIChallengeInfo,@Bear:UIChallengeInfo,@Needs:UIChallengeInfo,@Time:UIChallengeInfo,@Reward:UIChallengeInfo,@Lent:UIChallengeInfo)
    Time anchor=top-left pivot=(0,1) pos=(60,-50) size=(300,60)
      + UIChallengeInfoTimer submitTimerPanel=@Submit submitTimerText=@Submit voteTimerPanel=@Verdict voteTimerText=@Verdict
      + Image sprite=ui/pill hitTarget=false
      Submit anchor=stretch margin=(20,4,20,8)
        + Label style=label fontSize=30 autoSize hitTarget=false
      Verdict anchor=stretch margin=(20,4,20,8) inactive
        + Label style=label fontSize=30 autoSize hitTarget=false
    Prompt anchor=top-left pivot=(0,1) pos=(60,-126) size=(560,160)
      + UIChallengeInfoPrompt promptText=@:Label
      + Label style=heading fontSize=42 align=TopLeft wrap autoSize hitTarget=false
    Bear anchor=top-right pivot=(1,1) pos=(-50,-50) size=(300,380)
      + UIChallengeInfoUnits unitPool=@:UIObjectPool
      + UIObjectPool prefab=challenge/bear
    Needs anchor=top-left pivot=(0,1) pos=(60,-290) size=(560,76)
      + UIChallengeInfoRequirements requireDecorPool=@Tag:UIObjectPool requireText=@Text
      Tag anchor=left pivot=(0,0.5) size=(170,56)
        + UIObjectPool prefab=houses/tag
      Text anchor=stretch margin=(180,0,0,0)
        + Label style=body fontSize=29 align=Left autoSize hitTarget=false
    Reward anchor=top-left pivot=(0,1) pos=(60,-372) size=(600,120)
      + UIChallengeInfoRewards completeReward=@Chest:UIChestInfo starRewardPool=@More:UIObjectPool
      Chest anchor=left pivot=(0,0.5) size=(110,110)
        + UIChestInfoList chestInfos=(@Icon,@Count)
        Icon anchor=stretch margin=(8,0,8,30)
          + UIAnchor prefab=ui/chest_icon
          + UIChestInfoIcon anchorIcon=@:UIAnchor
        Count anchor=stretch-bottom pivot=(0.5,0) size=(0,36)
          + Label style=number fontSize=30 autoSize hitTarget=false
          + UIChestInfoCount countText=@:Label showNumberOnly
      More anchor=stretch margin=(130,0,0,0)
        + StackLayout spacing=14
        + UIObjectPool prefab=challenge/star_reward
    Lent anchor=bottom-left pivot=(0,0) pos=(60,56) size=(260,130)
      + UIChallengeInfoFeaturedDecors singleDecorPanel=@One singleDecorInfo=@One/Piece:UIHouseDecorInfo multiDecorPool=@Some
      One anchor=stretch
        Piece : challenge/lent_piece anchor=left pivot=(0,0.5)
      Some anchor=stretch
        + StackLayout spacing=10
        + UIObjectPool prefab=challenge/lent_piece
  Rating anchor=bottom-right pivot=(1,0) pos=(-60,196) size=(540,44)
    + Label style=body fontSize=30 align=Right autoSize hitTarget=false
  Go : ui/button anchor=bottom-right pivot=(1,0) pos=(-60,56) size=(460,130)
  Waiting anchor=bottom-right pivot=(1,0) pos=(-50,60) size=(600,120)
    Text anchor=top pivot=(0.5,1) size=(600,56)
      + Label style=strong fontSize=34 autoSize hitTarget=false
      + TermLabel term=Challenge/Waiting
    Time anchor=bottom pivot=(0.5,0) size=(600,52)
      + Label style=body fontSize=30 autoSize hitTarget=false
