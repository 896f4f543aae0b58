# The first look at a new garden, with presents for the old one.
Ceremony rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenPrestigeCeremonyView gardenNameText=@Panel/Name cropInfo=@Panel/Stage/Crop renovatePanel=@Panel/Floors movePanel=@Panel/Move renownText=@Panel/Renown
      oldFloorCountText=@Panel/Floors/Old newFloorCountText=@Panel/Floors/New rewardsPool=@Panel/Rewards:UIObjectPool confirmButton=@Panel/Go:UIButton
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Rays size=(1500,1500)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
  Panel : ui/panel_garden size=(940,0)
    + StackLayout vertical align=Top spacing=20 padding=(40,100,40,72) fitHeight
    Ribbon
      Title
        + TermLabel term=Prestige/Title
    Close inactive
    # Everybody stands before the new house; what it grows lies ready.
    Stage : ui/stage size=(860,470)
      Prop anchor=(0.26,0.2,0.74,0.95)
        + Image sprite=yard/cottage
      One
        + RigImage look=bramble clip=cheer
      Two
        + RigImage look=you clip=cheer
      Four
        + RigImage look=partner clip=cheer
      Five
        + RigImage look=clover clip=cheer
      Crop anchor=bottom pivot=(0.5,0) pos=(0,26) size=(120,120)
        + Image keepAspect hitTarget=false
        + CropInfoIcon icon=@:Image
    Name size=(780,64)
      + Label style=heading fontSize=46 autoSize hitTarget=false
    Floors size=(640,52)
      Old anchor=left pos=(0,0) size=(270,50)
        + Label style=body fontSize=32 autoSize align=Right hitTarget=false
      Arrow anchor=center size=(50,50) angle=-90
        + Image sprite=ui/up keepAspect hitTarget=false
      New anchor=right pos=(0,0) size=(270,50)
        + Label style=heading fontSize=34 autoSize align=Left hitTarget=false
    Move size=(760,52)
      + Label style=body fontSize=30 autoSize hitTarget=false
      + TermLabel term=Prestige/MoveText label=@:Label
    Renown size=(760,60)
      + Label style=heading fontSize=40 autoSize color=#C8553D hitTarget=false
    Rewards size=(780,190)
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward activeTransform=@
    Go : ui/button size=(460,132)
      + TermLabel term=Button/MoveIn label=@Label/Text
