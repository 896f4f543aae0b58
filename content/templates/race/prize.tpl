# The prize at the end of a race.
Prize rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIRaceRewardClaimDialog rankText=@Panel/Place rankBg=@Panel/Medal rewardsPool=@Panel/Prizes claimButton=@Panel/Take
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel size=(860,900)
    Ribbon
      Title
        + TermLabel term=Race/Over
    Close inactive
    Medal anchor=top pivot=(0.5,1) pos=(0,-130) size=(230,230)
      + Image hitTarget=false
      + TolAssetSpriteRenderer
      + SpriteSelector spriteRenderer=@ sprites=(race/medal1,race/medal2,race/medal3,race/medal4)
      Paw size=(120,120)
        + Image sprite=hud/paw hitTarget=false
    Place anchor=top pivot=(0.5,1) pos=(0,-380) size=(600,70)
      + Label style=heading fontSize=56 hitTarget=false
    Prizes anchor=top pivot=(0.5,1) pos=(0,-470) size=(640,180)
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward
    Take : ui/button anchor=bottom pivot=(0.5,0) pos=(0,64) size=(420,130)
      + TermLabel term=Race/Take label=@Label/Text
