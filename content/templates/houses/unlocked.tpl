# Shown when the player gets new rooms of their own: both bears move in.
Unlocked rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIHouseUnlockedCeremony unitInfo0=@Panel/Stage/Two:UIUnitInfo unitInfo1=@Panel/Stage/Four:UIUnitInfo unlockedNamePool=@Panel/Names:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  Rays size=(1700,1700)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
    + AspectRatioScaler m_scaleMode=Expand m_refScreenSize=(1440,1920)
  Panel : ui/panel_houses size=(900,0)
    + StackLayout vertical align=Top spacing=34 padding=(40,104,40,84) fitHeight
    Ribbon
      Title
        + TermLabel term=House/NewRooms
    Close inactive
    Stage : ui/stage size=(820,440)
      Prop anchor=(0.28,0.16,0.72,0.97)
        + Image sprite=yard/cottage@teal
      Two
        + UIUnitInfoIcon figure=@:RigImage clip=cheer
      Four
        + UIUnitInfoIcon figure=@:RigImage clip=cheer
      Case anchor=(0.11,0.05,0.21,0.24)
        + Image sprite=renovation/suitcase keepAspect hitTarget=false
      Case2 anchor=(0.8,0.05,0.9,0.24)
        + Image sprite=renovation/suitcase@denim keepAspect hitTarget=false
    Names size=(760,60)
      + UIObjectPool prefab=houses/unlocked_name
      + StackLayout vertical=true spacing=8 align=Center fitHeight
