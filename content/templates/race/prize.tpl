# The prize at the end of a race.
Prize rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIRaceRewardClaimDialog rankText=@Panel/Place rankBg=@Panel/Stage/Medal rewardsPool=@Panel/Prizes claimButton=@Panel/Take
  + PanelEntrance panel=@Panel
  + GreatMoment sound=fireworks stamp=@Panel/Stage/Medal prizes=(@Panel/Prizes) last=(@Panel/Take)
  + OverlayAudioTriggers
  Panel : ui/panel_prizes size=(900,0)
    + StackLayout vertical align=Top spacing=24 padding=(40,104,40,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Race/Over
    Close inactive
    Stage : ui/stage size=(820,410)
      Back
        Ground
          + Image sprite=ui/stage_ground@path
      Two
        + RigImage look=you clip=cheer
        + UIAvatarIcon figure=@ own=You
      Four
        + RigImage look=partner clip=cheer
        + UIAvatarIcon figure=@ own=Partner
      Medal anchor=center pos=(0,14) size=(230,230)
        + Image hitTarget=false
        + TolAssetSpriteRenderer
        + SpriteSelector spriteRenderer=@ sprites=(race/medal1,race/medal2,race/medal3,race/medal4)
        Paw size=(120,120)
          + Image sprite=hud/paw hitTarget=false
    Place size=(600,70)
      + Label style=heading fontSize=56 hitTarget=false
    Prizes size=(640,180)
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward
    Take : ui/button size=(420,130)
      + TermLabel term=Race/Take label=@Label/Text
