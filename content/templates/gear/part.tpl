# A piece that a pattern needs; a click shows its details.
Part : gear/card anchor=center size=(250,250)
  + UIGearInfoList infoList=(@Info,@:UIGearInfoButton)
  + Image hitTarget=true
  + UIButton pressScale=0.96
  + UIGearInfoButton button=@ showTemplateInfoOnly
  + SelectableAudioTriggers
  Note anchor=bottom pivot=(0.5,0.5) pos=(0,-4) size=(240,48)
    + Label style=label fontSize=27 autoSize hitTarget=false
