# The rating of the player's room.
Result rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeResultView houseRender=@Panel/Picture challengeInfo=@Panel/Info rewardPanel=@Panel/Rewards/Row rewards=@Panel/Rewards/Row screenButton=@Panel/Picture vfxPool=@Panel/Info/Sparks
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(980,0)
    + StackLayout vertical align=Top spacing=12 padding=(40,112,40,60) fitHeight
    Ribbon
      Title
        + TermLabel term=Challenge/Result
    Picture : challenge/picture
      + Fill color=#00000000
      + UIButton pressScale=1
    Info size=(840,206)
      + UIChallengeInfoList infoList=(@Hearts:UIChallengeInfo)
      Hearts anchor=stretch
        + UIChallengeInfoRating starRatingPool=@Row:UIObjectPool ratingText=@Text
        Row anchor=top pivot=(0.5,1) pos=(0,-10) size=(640,110)
          + StackLayout spacing=24 align=Center
          + UIObjectPool prefab=challenge/heart
        Text anchor=bottom pivot=(0.5,0) pos=(0,20) size=(640,56)
          + Label style=heading fontSize=40 hitTarget=false
      Sparks size=(10,10)
        + UIObjectPool prefab=streak/sparks
    # Two visitors.
    First : ui/speaker size=(820,176)
      + VisitorsWord figure=@Bear:RigImage text=@Bubble/Text
    Second : ui/speaker size=(820,176)
      + VisitorsWord figure=@Bear:RigImage text=@Bubble/Text
    Rewards size=(700,190)
      Row anchor=stretch
        + UIChallengeInfoRewards starRewardPool=@:UIObjectPool
        + StackLayout spacing=30 align=Center
        + UIObjectPool prefab=loot/reward
