# Held, it goes on growing.
Grow size=(480,140)
  + Image sprite=ui/btn_green
  + UIButton pressScale=0.97
  + UIButtonLongPress startDuration=0.35 tickDuration=0.1
  Text anchor=stretch-top pivot=(0.5,1) margin=(26,14,26,-62)
    + Label style=button fontSize=36 autoSize hitTarget=false
    + TermLabel term=Button/HoldToGrow label=@:Label
  Cost anchor=bottom pivot=(0.5,0) pos=(0,24) size=(260,54)
    Coin anchor=left pos=(28,0) size=(48,48)
      + Image sprite=hud/coin hitTarget=false
    Number anchor=stretch margin=(84,0,0,0)
      + Label style=number autoSize align=Left hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=NotEnough
