# How the valley liked the player's room.
Result rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeResultView houseRender=@Panel/Picture challengeInfo=@Panel/Info rewardPanel=@Panel/Rewards rewards=@Panel/Rewards screenButton=@Panel/Picture vfxPool=@Panel/Sparks
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(980,1420)
    Ribbon
      Title
        + TermLabel term=Challenge/Result
    Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-130)
      + UIButton pressScale=1
    Info anchor=top pivot=(0.5,1) pos=(0,-866) size=(840,220)
      + UIChallengeInfoList infoList=(@Hearts:UIChallengeInfo)
      Hearts anchor=stretch
        + UIChallengeInfoRating starRatingPool=@Row:UIObjectPool ratingText=@Text
        Row anchor=top pivot=(0.5,1) pos=(0,-10) size=(640,110)
          + StackLayout spacing=24 align=Center
          + UIObjectPool prefab=challenge/heart
        Text anchor=bottom pivot=(0.5,0) pos=(0,20) size=(640,56)
          + Label style=heading fontSize=40 hitTarget=false
    Sparks anchor=top pos=(0,-930) size=(10,10)
      + UIObjectPool prefab=streak/sparks
    Rewards anchor=top pivot=(0.5,1) pos=(0,-1100) size=(700,190)
      + UIChallengeInfoRewards starRewardPool=@:UIObjectPool
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward
