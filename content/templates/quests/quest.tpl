# The quest at hand, and what it brings.
Quest rect
  + Canvas
  + Raycaster
  + UIWidget
  + QuestRewardsView titleText=@Panel/What icon=@Panel/Icon progress=@Panel/Bar/Fill progressText=@Panel/Bar/Text
      rewardInfos=(@Panel/Rewards/One,@Panel/Rewards/Two,@Panel/Rewards/Three) buttonFree=@Panel/Plain buttonAds=@Panel/Tea prestigeButton=@Panel/Renovate:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel size=(880,960)
    Ribbon
      Title
        + TermLabel term=Quest/Title
    Close
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    Icon anchor=top pivot=(0.5,1) pos=(0,-120) size=(170,170)
      + Image keepAspect hitTarget=false
    What anchor=top pivot=(0.5,1) pos=(0,-300) size=(740,60)
      + Label style=heading fontSize=42 autoSize hitTarget=false
    Bar anchor=top pivot=(0.5,1) pos=(0,-376) size=(620,56)
      + Image sprite=ui/bar_frame hitTarget=false
      Fill anchor=stretch margin=(8,8,8,9)
        + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
      Text anchor=stretch
        + Label style=label hitTarget=false
    Rewards anchor=top pivot=(0.5,1) pos=(0,-456) size=(740,90)
      + StackLayout spacing=24 align=Center
      One : loot/panel_reward
      Two : loot/panel_reward
      Three : loot/panel_reward
    Renovate : ui/button_orange anchor=bottom pivot=(0.5,0) pos=(0,96) size=(540,130)
      + TermLabel term=Button/Renovate label=@Label/Text
    Plain : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,210) size=(540,112)
    Tea : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,66) size=(540,130)
