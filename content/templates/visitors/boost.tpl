# A visitor offers to speed up the garden for a while.
Boost rect
  + Canvas
  + Raycaster
  + UIWidget
  + BoostConfirmDialog titleText=@Panel/Ribbon/Title buffText=@Panel/Says/Bubble/Text timeText=@Panel/Effect unitInfo=@Panel/Says/Bear adClaimButton=@Panel/Tea gemClaimButton=@Panel/Gems
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(880,900)
    Says : ui/speaker anchor=top pivot=(0.5,1) pos=(0,-130) size=(740,280)
      Bear
        + RigImage look=wendel
        + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Effect anchor=top pivot=(0.5,1) pos=(0,-430) size=(720,90)
      + Label style=heading wrap autoSize hitTarget=false
    Tea : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,210) size=(480,130)
    Gems : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,66) size=(480,130)
