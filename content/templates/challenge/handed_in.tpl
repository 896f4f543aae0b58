# Shown while the room is being submitted, and then its reward.
HandedIn rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIChallengeSubmitCeremony houseRender=@Panel/Picture waitingPanel=@Panel/Waiting successPanel=@Panel/There rewardPanel=@Panel/Present msgText=@Panel/There/Text rewardPool=@Panel/Present/Rewards claimButton=@Panel/Present/Take
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(980,1360)
    Ribbon
      Title
        + TermLabel term=Challenge/Title
    Close inactive
    Picture : challenge/picture anchor=top pivot=(0.5,1) pos=(0,-130)
    Waiting anchor=top pivot=(0.5,1) pos=(0,-880) size=(820,240)
      Paw anchor=top pivot=(0.5,1) size=(120,120)
        + Image sprite=hud/paw hitTarget=false
        + Spin
      Text anchor=bottom pivot=(0.5,0) size=(820,90)
        + Label style=body fontSize=34 wrap hitTarget=false
        + TermLabel term=Challenge/OnItsWay
    There anchor=top pivot=(0.5,1) pos=(0,-866) size=(820,180)
      Title anchor=top pivot=(0.5,1) size=(820,70)
        + Label style=heading fontSize=48 autoSize hitTarget=false
        + TermLabel term=Challenge/HandedIn
      Text anchor=bottom pivot=(0.5,0) size=(820,104)
        + Label style=body fontSize=34 wrap hitTarget=false
    Present anchor=bottom pivot=(0.5,0) pos=(0,50) size=(820,250)
      Rewards anchor=left pivot=(0,0.5) pos=(70,0) size=(260,180)
        + StackLayout spacing=30 align=Center
        + UIObjectPool prefab=loot/reward
      Take : ui/button anchor=right pivot=(1,0.5) pos=(-40,0) size=(380,130)
        + TermLabel term=Challenge/Take label=@Label/Text
