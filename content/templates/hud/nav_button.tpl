# A button of the bar: icon on felt, its name below.
Nav size=(150,150)
  + Image color=#00000000
  + UIButton buttonText=@Text
  + SelectableAudioTriggers
  Disc anchor=center pos=(0,16) size=(118,118)
    + Image sprite=ui/round@linen hitTarget=false
    Icon anchor=center pos=(0,4) size=(90,90)
      + Image keepAspect hitTarget=false
  Alert anchor=top-right pos=(-18,-14) size=(48,48)
    + UIAnchor prefab=hud/badge
  Text anchor=bottom pos=(0,16) size=(180,40)
    + Label style=label hitTarget=false
