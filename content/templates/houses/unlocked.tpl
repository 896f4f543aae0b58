# New rooms of one's own.
Unlocked rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIHouseUnlockedCeremony unitInfo0=@Panel/Bears/You:UIUnitInfo unitInfo1=@Panel/Bears/Partner:UIUnitInfo unlockedNamePool=@Panel/Names:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  # As many rooms as were waiting.
  Panel : ui/panel_houses size=(860,760)
    + StackLayout vertical align=Top spacing=24 padding=(60,110,60,70) fitHeight
    Ribbon
      Title
        + TermLabel term=House/NewRooms
    Close inactive
    Bears size=(520,280)
      You anchor=left size=(220,280)
        + RigImage hitTarget=false
        + UIUnitInfoIcon figure=@:RigImage clip=cheer
      Partner anchor=right size=(220,280)
        + RigImage flipX=true hitTarget=false
        + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Names size=(700,60)
      + UIObjectPool prefab=houses/unlocked_name
      + StackLayout vertical=true spacing=8 align=Center fitHeight
