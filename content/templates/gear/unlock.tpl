# A new piece of gear, just made.
Unlock rect
  + Canvas
  + Raycaster
  + UIWidget
  + GearUnlockCeremony gearinfo=@Panel/Info
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Rays size=(1500,1500)
    + Image sprite=ui/rays hitTarget=false
    + Spin degreesPerSec=6
  Panel : ui/panel size=(880,900)
    Ribbon
      Title
        + TermLabel term=Gear/New
    Close inactive
    Info : gear/head
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(0,62) size=(420,124)
      + UIButton onClick=^UIOverlay.OnCloseButtonClick
      + TermLabel term=Gear/Thanks label=@Label/Text
