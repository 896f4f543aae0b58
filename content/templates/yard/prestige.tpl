# Moves on to the next yard.
Prestige rect
  + Canvas
  + Raycaster
  + UIWidget
  + YardPrestigeView titleText=@Panel/Ribbon/Title hintText=@Panel/Hint thumbnailRndr=@Panel/Stage/Back/Yard rewardsPool=@Panel/Rewards:UIObjectPool prestigeButton=@Panel/Go
  + PanelEntrance panel=@Panel
  + GreatMoment prizes=(@Panel/Rewards) last=(@Panel/Go)
  + OverlayAudioTriggers
  Panel : ui/panel_houses size=(920,0)
    + StackLayout vertical align=Top spacing=24 padding=(40,104,40,72) fitHeight
    # The way to the next yard.
    Stage : ui/stage size=(840,420)
      Back
        + RectClip
        Yard anchor=top pivot=(0.5,1) pos=(0,430) size=(840,1494)
          + Image hitTarget=false
          + TolAssetSpriteRenderer
      Prop anchor=(0.5,0.2,0.94,0.96)
        + Image sprite=yard/cottage@lilac
      Tree anchor=(0.02,0.18,0.3,0.9)
        + Image sprite=yard/tree keepAspect hitTarget=false
      Mailbox anchor=(0.44,0.12,0.58,0.5)
        + Image sprite=yard/mailbox keepAspect hitTarget=false
      Two
        + RigImage look=you clip=walk
        + UIAvatarIcon figure=@ own=You
      Three anchor=(0.32,0.07,0.5,0.7)
        + RigImage look=partner clip=walk
        + UIAvatarIcon figure=@ own=Partner
    Hint size=(780,90)
      + Label style=heading fontSize=36 wrap autoSize hitTarget=false
    Rewards size=(740,90)
      + UIObjectPool prefab=loot/panel_reward
      + StackLayout spacing=24 align=Center
    Go : ui/button size=(520,116)
      + TermLabel term=Yard/Next label=@Label/Text
