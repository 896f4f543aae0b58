# The room is in: now the valley has its say.
HandedIn rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeSubmitCeremony houseRender=@Panel/Picture msgText=@Panel/Text rewardPool=@Panel/Rewards claimButton=@Panel/Take
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(980,1360)
    Ribbon
      Title
        + TermLabel term=Challenge/HandedIn
    Close inactive
    Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-130)
    Text anchor=top pivot=(0.5,1) pos=(0,-870) size=(820,110)
      + Label style=body fontSize=34 wrap hitTarget=false
    Rewards anchor=top pivot=(0.5,1) pos=(0,-990) size=(600,150)
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward
    Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,56) size=(420,130)
      + TermLabel term=Challenge/Take label=@Label/Text
