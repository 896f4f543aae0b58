# A button inside a drawer: icon on felt, its name below, a badge.
Inside size=(176,180)
  + Image color=#00000000
  + UIButton buttonText=@Text
  Disc anchor=center pos=(0,20) size=(124,124)
    + Image sprite=ui/round@linen hitTarget=false
    Icon anchor=center pos=(0,4) size=(92,92)
      + Image keepAspect hitTarget=false
  Alert anchor=top-right pos=(-18,-6) size=(48,48)
    + UIAnchor prefab=hud/badge
  Text anchor=bottom pos=(0,2) size=(176,42)
    + Label style=label fontSize=27 autoSize hitTarget=false
