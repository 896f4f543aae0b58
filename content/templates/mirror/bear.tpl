# One of the two bears; a click selects the one to change.
Bear anchor=top pivot=(0.5,1) size=(340,390)
  + Fill color=#00000000
  + UIButton pressScale=0.97
  + SelectableAudioTriggers
  Light anchor=stretch
    + Image sprite=ui/card hitTarget=false
  Chosen anchor=stretch margin=(-8,-8,-8,-8)
    + Image sprite=ui/card color=#FFD45E hitTarget=false
    Inner anchor=stretch margin=(14,14,14,14)
      + Image sprite=ui/card hitTarget=false
  Figure anchor=bottom pivot=(0.5,0) pos=(0,26) size=(300,340)
    + UIAvatarIcon figure=@
    + RigImage look=you hitTarget=false
