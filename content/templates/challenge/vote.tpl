# Two rooms for the same task.
Vote rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeVoteView loadingPanel=@Panel/Wait votingPanel=@Panel/Rooms challengeInfo=@Panel/Prompt houseWidget1=@Panel/Rooms/One houseWidget2=@Panel/Rooms/Two voteCountText=@Panel/Rooms/Left
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(1000,1700)
    Ribbon
      Title
        + TermLabel term=Challenge/Judge
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Prompt anchor=top pivot=(0.5,1) pos=(0,-124) size=(840,100)
      + UIChallengeInfoPrompt promptText=@:Label
      + Label style=strong fontSize=36 wrap hitTarget=false
    Wait size=(140,140)
      + Image sprite=hud/paw hitTarget=false
      + Spin
    Rooms anchor=stretch
      One : challenge/vote_house anchor=top pivot=(0.5,1) pos=(0,-244)
      Two : challenge/vote_house anchor=top pivot=(0.5,1) pos=(0,-908)
      Left anchor=bottom pivot=(0.5,0) pos=(0,52) size=(700,50)
        + Label style=body fontSize=32 hitTarget=false
