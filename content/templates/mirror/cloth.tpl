# A colour to choose.
Colour size=(130,130)
  + UIAvatarOptionColor part=overalls selectedIcon=@Chosen selectButton=@ primaryGraphic=@Colour
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Chosen anchor=stretch
    + Image sprite=ui/card color=#FFD45E hitTarget=false
  Colour anchor=stretch margin=(-90,-150,-90,-30)
    + Image keepAspect hitTarget=false
