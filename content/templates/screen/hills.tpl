# Hills from edge to edge, wide enough for the widest window.
Hills anchor=bottom pivot=(0.5,0) size=(1080,560)
  Hills0 anchor=bottom pivot=(0.5,0) pos=(-3240,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills1 anchor=bottom pivot=(0.5,0) pos=(-2160,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills2 anchor=bottom pivot=(0.5,0) pos=(-1080,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills3 anchor=bottom pivot=(0.5,0) pos=(0,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills4 anchor=bottom pivot=(0.5,0) pos=(1080,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills5 anchor=bottom pivot=(0.5,0) pos=(2160,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
  Hills6 anchor=bottom pivot=(0.5,0) pos=(3240,0) size=(1082,560)
    + Image sprite=sky/hills hitTarget=false
