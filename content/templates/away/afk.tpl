# What the bears earned while nobody looked.
Away rect
  + Canvas
  + Raycaster
  + UIWidget
  + AfkRewardsClaimView rewardInfo=@Panel/Reward progressBar=@Panel/Bar/Fill claimTimeText=@Panel/Time maxTimeText=@Panel/Most claimButton=@Panel/Plain adClaimButton=@Panel/Tea gemClaimButton=@Panel/Polished
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Rays size=(1400,1400)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
  Panel : ui/panel size=(880,1120)
    Ribbon
      Title
        + TermLabel term=Afk/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Chest anchor=top pivot=(0.5,1) pos=(0,-110) size=(330,330)
      + Image sprite=chest/open keepAspect hitTarget=false
    Reward : loot/panel_reward anchor=top pivot=(0.5,1) pos=(0,-450) size=(230,96)
    Time anchor=top pivot=(0.5,1) pos=(0,-556) size=(720,44)
      + Label style=body autoSize hitTarget=false
    Bar anchor=top pivot=(0.5,1) pos=(0,-608) size=(620,46)
      + Image sprite=ui/bar_frame pixelScale=0.9 hitTarget=false
      Fill anchor=stretch margin=(7,7,7,8)
        + Image sprite=ui/bar_fill pixelScale=0.9 fillDirection=Right hitTarget=false
    # What the chest can hold.
    Most anchor=top pivot=(0,1) pos=(324,-610) size=(96,42)
      + Label style=body fontSize=28 autoSize align=Left hitTarget=false
    Plain : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,340) size=(560,108)
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,200) size=(560,128)
    Polished : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,56) size=(560,128)
