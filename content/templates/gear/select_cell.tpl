Cell size=(240,240)
  + GearSelectCell expansionWeight=0 button=@ gearInfoCell=@ selectedPanel=@Chosen dimPanel=@Dim
  + GearInfoCell gearInfo=@Info
  + Image sprite=ui/card
  + UIButton pressScale=0.96
  + SelectableAudioTriggers
  Info : gear/piece
  Dim anchor=stretch
    + Image sprite=ui/card color=#FFFFFF90 hitTarget=false
  Chosen anchor=stretch margin=(-8,-8,-8,-8)
    + Image sprite=guide/ring pixelScale=0.7 hitTarget=false
