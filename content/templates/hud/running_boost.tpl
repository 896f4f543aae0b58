# A boost that runs, with its time.
Running size=(112,128)
  Disc anchor=top size=(104,104)
    + Image sprite=ui/round@sun hitTarget=false
    Icon anchor=center pos=(0,4) size=(66,66)
      + Image sprite=hud/star keepAspect hitTarget=false
    Mult anchor=bottom pos=(0,8) size=(110,34)
      + Label style=label fontSize=26 hitTarget=false
  Time anchor=bottom pos=(0,2) size=(130,34)
    + Label style=label fontSize=24 hitTarget=false
