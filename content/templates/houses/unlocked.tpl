# New rooms of one's own.
Unlocked rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIHouseUnlockedCeremony unitInfo0=@Panel/You:UIUnitInfo unitInfo1=@Panel/Partner:UIUnitInfo unlockedNamePool=@Panel/Names:UIObjectPool
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  Panel : ui/panel_houses size=(860,760)
    Ribbon
      Title
        + TermLabel term=House/NewRooms
    Close inactive
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
    You anchor=top pivot=(0.5,1) pos=(-120,-110) size=(220,280)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Partner anchor=top pivot=(0.5,1) pos=(120,-110) size=(220,280)
      + RigImage flipX=true hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Names anchor=bottom pivot=(0.5,0) pos=(0,70) size=(700,260)
      + UIObjectPool prefab=houses/unlocked_name
      + StackLayout vertical=true spacing=8 align=Center
