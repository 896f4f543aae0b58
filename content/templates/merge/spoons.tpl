# Sells spoons, for a tea break or for gems.
Spoons rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIMergeEnergyBuyDialog unitInfo=@Panel/Bear:UIUnitInfo adClaimButton=@Panel/Tea:UICostButton gemClaimButton=@Panel/Gems:UICostButton
  + PanelEntrance panel=@Panel
  + OverlayTapToClose
  + OverlayAudioTriggers
  Panel : ui/panel_events size=(860,780)
    Ribbon
      Title
        + TermLabel term=Merge/Spoons
    Bear anchor=top-left pivot=(0,1) pos=(70,-110) size=(260,340)
      + RigImage hitTarget=false
      + UIUnitInfoIcon figure=@:RigImage
    Spoon anchor=top-right pivot=(1,1) pos=(-150,-120) size=(190,190)
      + Image sprite=merge/spoon keepAspect hitTarget=false
    Text anchor=top-right pivot=(1,1) pos=(-60,-320) size=(420,140)
      + Label style=body fontSize=34 wrap autoSize hitTarget=false text=""
      + TermLabel term=Merge/SpoonsText label=@:Label
    Tea : ui/cost_button anchor=bottom-left pivot=(0,0) pos=(60,70) size=(350,150)
      + SelectableAudioTriggers
    Gems : ui/cost_button_orange anchor=bottom-right pivot=(1,0) pos=(-60,70) size=(350,150)
      + SelectableAudioTriggers
