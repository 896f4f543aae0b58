# A round felt button with an icon, and a badge that can be shown.
Round size=(110,110)
  + Image sprite=ui/round
  + UIButton
  + SelectableAudioTriggers
  Icon anchor=center pos=(0,4) size=(80,80)
    + Image keepAspect hitTarget=false
