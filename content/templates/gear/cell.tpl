Cell size=(294,260)
  + GearCell expansionWeight=0 button=@ gearInfoCell=@
  + GearInfoCell gearInfo=@Info equippedPanel=@Worn
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + SelectableAudioTriggers
  Info : gear/piece
  Worn anchor=top-right pivot=(1,1) pos=(6,6) size=(76,76)
    + Image sprite=ui/round@sun hitTarget=false
    Paw size=(50,50)
      + Image sprite=hud/paw keepAspect hitTarget=false
