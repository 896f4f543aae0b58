# Shows a new piece of gear that was just made.
Unlock rect
  + Canvas
  + Raycaster
  + UIWidget
  + Animator controller=unlock
  + AudioTrigger
  + GearUnlockCeremony anim=@ gearinfo=@Panel/Info
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  # The animation scales Rays, so a child of its own is scaled to the window.
  Rays size=(1500,1500)
    Wide size=(1500,1500)
      + Image sprite=ui/rays hitTarget=false
      + Spin degreesPerSec=6
      + AspectRatioScaler m_scaleMode=Expand m_refScreenSize=(1440,1920)
  Panel : ui/panel_garden size=(880,900)
    Ribbon
      Title
        + TermLabel term=Gear/New
    Close inactive
    Info : gear/head
      Icon
        + UIColorOverride m_overrideColor=#FFF6DC
    # The bear who made it.
    Maker anchor=bottom-left pivot=(0.5,0) pos=(180,48) size=(230,230)
      + RigImage look=you clip=cheer hitTarget=false
      + UIAvatarIcon figure=@ own=You
    Go : ui/button anchor=bottom pivot=(0.5,0) pos=(110,84) size=(420,124)
      + ClosePanelButton
      + TermLabel term=Gear/Thanks label=@Label/Text
