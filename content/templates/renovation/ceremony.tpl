# The first look at a new garden, with presents for the old one.
Ceremony rect
  + Canvas
  + Raycaster
  + UIWidget
  + GardenPrestigeCeremonyView gardenNameText=@Panel/Name cropInfo=@Panel/Crop renovatePanel=@Panel/Floors movePanel=@Panel/Move renownText=@Panel/Renown
      oldFloorCountText=@Panel/Floors/Old newFloorCountText=@Panel/Floors/New rewardsPool=@Panel/Rewards:UIObjectPool confirmButton=@Panel/Go:UIButton
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Rays size=(1500,1500)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
  Panel : ui/panel size=(920,1180)
    Ribbon
      Title
        + TermLabel term=Prestige/Title
    Close inactive
    Crop anchor=top pivot=(0.5,1) pos=(0,-112) size=(250,250)
      + Image keepAspect hitTarget=false
      + CropInfoIcon icon=@:Image
    Name anchor=top pivot=(0.5,1) pos=(0,-376) size=(780,64)
      + Label style=heading fontSize=46 autoSize hitTarget=false
    Floors anchor=top pivot=(0.5,1) pos=(0,-452) size=(640,52)
      Old anchor=left pos=(0,0) size=(270,50)
        + Label style=body fontSize=32 autoSize align=Right hitTarget=false
      Arrow anchor=center size=(50,50) angle=-90
        + Image sprite=ui/up keepAspect hitTarget=false
      New anchor=right pos=(0,0) size=(270,50)
        + Label style=heading fontSize=34 autoSize align=Left hitTarget=false
    Move anchor=top pivot=(0.5,1) pos=(0,-452) size=(760,52)
      + Label style=body fontSize=30 autoSize hitTarget=false
      + TermLabel term=Prestige/MoveText label=@:Label
    Renown anchor=top pivot=(0.5,1) pos=(0,-530) size=(760,80)
      + Label style=heading fontSize=40 autoSize color=#C8553D hitTarget=false
    Rewards anchor=top pivot=(0.5,1) pos=(0,-640) size=(780,210)
      + StackLayout spacing=30 align=Center
      + UIObjectPool prefab=loot/reward activeTransform=@
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,72) size=(460,132)
      + TermLabel term=Button/MoveIn label=@Label/Text
