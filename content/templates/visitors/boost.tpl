# Somebody offers to quicken the garden for a while.
Boost rect
  + Canvas
  + Raycaster
  + UIWidget
  + BoostConfirmDialog titleText=@Panel/Ribbon/Title buffText=@Panel/Words timeText=@Panel/Effect unitInfo=@Panel/Figure adClaimButton=@Panel/Tea gemClaimButton=@Panel/Gems
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(880,960)
    Figure anchor=top pivot=(0.5,1) pos=(-230,-120) size=(320,350)
      + RigImage look=wendel hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Words anchor=top pivot=(0.5,1) pos=(150,-190) size=(420,220)
      + Label style=body fontSize=33 wrap autoSize hitTarget=false
    Effect anchor=top pivot=(0.5,1) pos=(0,-500) size=(720,90)
      + Label style=heading wrap autoSize hitTarget=false
    Tea : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,210) size=(480,130)
    Gems : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,66) size=(480,130)
