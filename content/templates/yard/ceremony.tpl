# A new yard.
Ceremony rect
  + Canvas
  + Raycaster
  + UIWidget
  + YardPrestigeCeremonyView yardNameText=@Panel/Ribbon/Title rewardsPool=@Panel/Rewards:UIObjectPool confirmButton=@Panel/Ok
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers onOpen={playEvent=level_up}
  Rays size=(1500,1500)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
  Panel : ui/panel size=(880,620)
    Close inactive
    Words anchor=top pivot=(0.5,1) pos=(0,-130) size=(740,110)
      + Label style=heading fontSize=36 wrap autoSize hitTarget=false text=""
      + TermLabel term=Yard/NewYard label=@:Label
    Rewards anchor=center pos=(0,-10) size=(740,120)
      + UIObjectPool prefab=yard/reward
      + StackLayout spacing=24 align=Center
    Ok : ui/button anchor=bottom pivot=(0.5,0) pos=(0,66) size=(520,116)
      + TermLabel term=House/Gladly label=@Label/Text
