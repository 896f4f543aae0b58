Card size=(280,340)
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Figure anchor=bottom pivot=(0.5,0) pos=(0,90) size=(240,240) scale=(1.9,1.9,1)
    + RigImage look=bristle hitTarget=false
    + UIPetInfoIcon figure=@:RigImage
