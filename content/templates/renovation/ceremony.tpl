# Introduces a new garden, with the rewards for the old one.
Ceremony rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenPrestigeCeremonyView gardenNameText=@Panel/Name house=@Panel/Stage/Back/House night=@Panel/Stage/Back/Night starPool=@Panel/Stars:UIObjectPool cropInfo=@Panel/Stage/Crop renovatePanel=@Panel/Floors movePanel=@Panel/Move
      renownText=@Panel/Renown oldFloorCountText=@Panel/Floors/Old newFloorCountText=@Panel/Floors/New rewardsPool=@Panel/Rewards:UIObjectPool confirmButton=@Panel/Go:UIButton
  + PanelEntrance panel=@Panel
  + GreatMoment sound=fireworks stamp=@Panel/Stage/Back/House prizes=(@Panel/Rewards) last=(@Panel/Go)
  + OverlayAudioTriggers
  Rays size=(1700,1700)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
    + AspectRatioScaler m_scaleMode=Expand m_refScreenSize=(1440,1920)
  Panel : ui/panel_garden size=(980,0)
    + StackLayout vertical align=Top spacing=16 padding=(40,100,40,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Prestige/Title
    Close inactive
    # The player's bears stand before the new house with their suitcases, and the neighbours cheer.
    Stage : ui/stage size=(900,640)
      Back
        + RectClip
        Night anchor=stretch inactive
          + Fill color=#1B2558A0 hitTarget=false
        House anchor=(0.19,0.1,0.81,0.99)
          + Image sprite=renovation/hollowpatch keepAspect hitTarget=false
      One anchor=(0.015,0.16,0.2,0.6)
        + RigImage look=bramble clip=cheer
      Two anchor=(0.15,0.04,0.39,0.56)
        + RigImage look=you clip=cheer
        + UIAvatarIcon figure=@ own=You
      Four anchor=(0.61,0.04,0.85,0.56)
        + RigImage look=partner clip=cheer
        + UIAvatarIcon figure=@ own=Partner
      Five anchor=(0.8,0.16,0.985,0.6)
        + RigImage look=clover clip=cheer
      Case anchor=(0.08,0.03,0.19,0.2)
        + Image sprite=renovation/suitcase keepAspect hitTarget=false
      Case2 anchor=(0.81,0.03,0.92,0.2)
        + Image sprite=renovation/suitcase@denim keepAspect hitTarget=false
      # The crop of its top floor.
      Crop anchor=bottom pivot=(0.5,0) pos=(0,24) size=(104,104)
        + Image keepAspect hitTarget=false
        + CropInfoIcon icon=@:Image
    Name size=(820,64)
      + Label style=heading fontSize=50 autoSize hitTarget=false
    Stars size=(500,46)
      + StackLayout spacing=6 align=Center
      + UIObjectPool prefab=renovation/star activeTransform=@
    Floors size=(640,52)
      Old anchor=left pos=(0,0) size=(270,50)
        + Label style=body fontSize=32 autoSize align=Right hitTarget=false
      Arrow anchor=center size=(50,50) angle=-90
        + Image sprite=ui/up keepAspect hitTarget=false
      New anchor=right pos=(0,0) size=(270,50)
        + Label style=heading fontSize=34 autoSize align=Left hitTarget=false
    Move size=(760,46)
      + Label style=body fontSize=30 autoSize hitTarget=false
      + TermLabel term=Prestige/MoveText label=@:Label
    Renown size=(760,56)
      + Label style=heading fontSize=38 autoSize hitTarget=false
    Rewards size=(880,190)
      + StackLayout spacing=-10 align=Center
      + UIObjectPool prefab=loot/reward activeTransform=@
    Go : ui/button size=(460,132)
      + TermLabel term=Button/MoveIn label=@Label/Text
