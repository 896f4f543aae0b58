# A helper who brings biscuits: picture, name and state.
Helper size=(440,128)
  + Image sprite=ui/card pixelScale=0.8
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  Icon anchor=left pivot=(0,0.5) pos=(18,2) size=(96,96)
    + Image keepAspect hitTarget=false
  Name anchor=stretch margin=(126,20,20,66)
    + Label style=strong fontSize=32 align=Left autoSize hitTarget=false
  Value anchor=stretch margin=(126,64,20,24)
    + Label style=body fontSize=28 align=Left autoSize hitTarget=false
