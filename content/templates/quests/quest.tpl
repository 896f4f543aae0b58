# The current quest: a bear explains the goal; progress and reward are below.
Quest rect
  + Canvas
  + Raycaster
  + UIWidget
  + QuestRewardsView titleText=@Panel/Says/Bubble/Text icon=@Panel/Progress/Icon progress=@Panel/Progress/Bar/Fill progressText=@Panel/Progress/Bar/Text progressPanel=@Panel/Progress
      rewardInfos=(@Panel/Rewards/One,@Panel/Rewards/Two,@Panel/Rewards/Three) buttonFree=@Panel/Plain:UIButton buttonAds=@Panel/Tea:UIButton costFree=@Panel/Plain costAds=@Panel/Tea adsInfo=@Panel/Tea:UIAdsInfo showButton=@Panel/Show:UIButton prestigeButton=@Panel/Renovate:UIButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(880,0)
    + StackLayout vertical align=Top spacing=24 padding=(40,104,40,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Quest/Title
    Says : ui/speaker size=(760,216)
      Bear
        + RigImage look=mamabear
        + UIAvatarIcon figure=@ own=MamaBear
      Bubble
        Text
          + Label style=heading fontSize=40
    Progress size=(760,110)
      Icon anchor=left pivot=(0,0.5) pos=(10,0) size=(110,110)
        + Image keepAspect hitTarget=false
      Bar anchor=stretch margin=(136,26,20,26)
        + Image sprite=ui/bar_frame hitTarget=false
        Fill anchor=stretch margin=(8,8,8,9)
          + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
        Text anchor=stretch
          + Label style=label hitTarget=false
    Rewards size=(740,170)
      + StackLayout spacing=24 align=Center
      One : loot/reward
      Two : loot/reward
      Three : loot/reward
    Show : ui/button size=(480,120)
      + TermLabel term=Quest/ShowWhere label=@Label/Text
    Renovate : ui/button_orange size=(540,130)
      + TermLabel term=Button/Renovate label=@Label/Text
    Tea : ui/cost_button_orange size=(600,132)
    Plain : ui/cost_button size=(600,132)
