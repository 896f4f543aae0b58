# Two rooms for the same challenge: the player votes for one of them.
Vote rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeVoteView loadingPanel=@Panel/Wait votingPanel=@Panel/Rooms challengeInfo=@Panel/Prompt houseWidget1=@Panel/Rooms/One houseWidget2=@Panel/Rooms/Two voteCountText=@Panel/Rooms/Left voteCountPool=@Panel/Rooms/Marks
      voteReward=@Panel/Rooms/Reward screenButton=@Screen
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(1000,1720)
    Ribbon
      Title
        + TermLabel term=Challenge/Judge
    Prompt anchor=top pivot=(0.5,1) pos=(0,-112) size=(840,92)
      + UIChallengeInfoPrompt promptText=@:Label
      + Label style=strong fontSize=36 wrap autoSize hitTarget=false
    Wait size=(140,140)
      + Image sprite=hud/paw hitTarget=false
      + Spin
    Rooms anchor=stretch
      One : challenge/vote_house anchor=top pivot=(0.5,1) pos=(0,-218)
      Two : challenge/vote_house anchor=top pivot=(0.5,1) pos=(0,-896)
      Marks anchor=bottom-left pivot=(0,0) pos=(70,62) size=(300,56)
        + StackLayout spacing=6
        + UIObjectPool prefab=challenge/vote_mark
      Left anchor=bottom pivot=(0.5,0) pos=(40,62) size=(300,56)
        + Label style=body fontSize=32 autoSize hitTarget=false
      Reward anchor=bottom-right pivot=(1,0) pos=(-70,52) size=(200,76)
        + UIChestInfoList chestInfos=(@Icon,@Count)
        Icon anchor=left pivot=(0,0.5) size=(76,76)
          + UIAnchor prefab=ui/chest_icon
          + UIChestInfoIcon anchorIcon=@:UIAnchor
        Count anchor=stretch margin=(84,0,0,0)
          + Label style=number fontSize=38 align=Left hitTarget=false
          + UIChestInfoCount countText=@:Label
  Screen anchor=center size=(4200,4200) inactive
    + Image color=#00000000
    + UIButton pressScale=1
