# A colour to choose.
Colour size=(130,130)
  + UIAvatarOptionColor part=head selectedIcon=@Chosen selectButton=@ primaryGraphic=@Colour
  + Image sprite=ui/card
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Chosen anchor=stretch
    + Image sprite=ui/card color=#FFD45E hitTarget=false
  Colour anchor=stretch margin=(-38,-28,-38,-48)
    + Image keepAspect hitTarget=false
