# Introduces a new yard.
Ceremony rect
  + Canvas
  + Raycaster
  + UIWidget
  + YardPrestigeCeremonyView yardNameText=@Panel/Ribbon/Title thumbnailRndr=@Panel/Stage/Back/Yard rewardsPool=@Panel/Rewards:UIObjectPool confirmButton=@Panel/Ok
  + PanelEntrance panel=@Panel
  + GreatMoment sound=fireworks stamp=@Panel/Stage/Back/House prizes=(@Panel/Rewards) last=(@Panel/Ok)
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  Rays size=(1500,1500)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
    + AspectRatioScaler m_scaleMode=Expand m_refScreenSize=(1440,1920)
  Panel : ui/panel_houses size=(920,0)
    + StackLayout vertical align=Top spacing=24 padding=(40,104,40,72) fitHeight
    Close inactive
    Stage : ui/stage size=(840,430)
      Back
        + RectClip
        Yard anchor=top pivot=(0.5,1) pos=(0,430) size=(840,1494)
          + Image hitTarget=false
          + TolAssetSpriteRenderer
        House anchor=(0.26,0.18,0.74,0.99)
          + Image sprite=yard/cottage@lilac keepAspect hitTarget=false
      One
        + RigImage look=clover clip=cheer
      Two
        + RigImage look=you clip=cheer
        + UIAvatarIcon figure=@ own=You
      Four
        + RigImage look=partner clip=cheer
        + UIAvatarIcon figure=@ own=Partner
      Five
        + RigImage look=bramble clip=cheer
    Words size=(780,100)
      + Label style=heading fontSize=36 wrap autoSize hitTarget=false text=""
      + TermLabel term=Yard/NewYard label=@:Label
    Rewards size=(740,120)
      + UIObjectPool prefab=yard/reward
      + StackLayout spacing=24 align=Center
    Ok : ui/button size=(520,116)
      + TermLabel term=House/Gladly label=@Label/Text
