# A piece that goes into a pattern; a tap tells more of it.
Part : gear/card anchor=center size=(250,250)
  + UIGearInfoList infoList=(@Info,@:UIGearInfoButton)
  + Image hitTarget=true
  + UIButton pressScale=0.96
  + UIGearInfoButton button=@ showTemplateInfoOnly
  + SelectableAudioTriggers
  Note anchor=bottom pivot=(0.5,0.5) pos=(0,-4) size=(240,48)
    + Label style=label fontSize=27 autoSize hitTarget=false
