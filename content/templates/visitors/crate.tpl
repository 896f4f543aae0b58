# One more gardener comes out of a crate.
Crate rect
  + Canvas
  + Raycaster
  + UIWidget
  + GetExtraGardenersView unitInfo=@Panel/Figure descText=@Panel/What costButtons=(@Panel/First,@Panel/Second)
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(820,1080)
    Ribbon
      Title
        + TermLabel term=Crate/Title
    Figure anchor=top pivot=(0.5,1) pos=(0,-110) size=(380,380)
      + RigImage look=maple hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage clip=cheer
    Box anchor=top pivot=(0.5,1) pos=(0,-360) size=(280,240)
      + Image sprite=chest/closed keepAspect hitTarget=false
    What anchor=top pivot=(0.5,1) pos=(0,-606) size=(700,122)
      + Label style=body fontSize=32 wrap autoSize hitTarget=false
    First : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,206) size=(460,126)
      + TermLabel term=Button/Claim label=@Text
    Second : ui/cost_button_orange anchor=bottom pivot=(0.5,0) pos=(0,66) size=(460,126)
      + TermLabel term=Button/Claim label=@Text
