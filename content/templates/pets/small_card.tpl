# A small card for a grown pet of the player.
Card size=(142,140)
  + Image sprite=ui/card pixelScale=0.7
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  + UIPetCard petInfo=@Figure:UIPetInfo button=@:UIButton
  Figure anchor=bottom pivot=(0.5,0) pos=(0,30) size=(110,110) scale=(2.1,2.1,1)
    + RigImage look=bristle hitTarget=false
    + UIPetInfoIcon figure=@:RigImage
