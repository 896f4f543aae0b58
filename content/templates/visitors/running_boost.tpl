# A running boost, with the time that is left.
Running size=(112,128)
  + UIButton
  + Image color=#00000000
  Disc anchor=top size=(104,104)
    + Image sprite=ui/round@sun hitTarget=false
    Icon anchor=center pos=(0,6) size=(76,76)
      + Image keepAspect hitTarget=false
    Mult anchor=bottom pos=(0,20) size=(110,34)
      + Label style=label fontSize=26 hitTarget=false
  Time anchor=bottom pos=(0,8) size=(128,38)
    + Image sprite=ui/pill pixelScale=0.5
    Text anchor=stretch margin=(8,2,8,6)
      + Label style=label fontSize=22 autoSize hitTarget=false
