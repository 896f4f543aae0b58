# Levels up again and again while it is held.
Grow size=(480,140)
  + Image sprite=ui/btn_green
  + UIButton pressScale=0.97
  + ButtonInk
  + UIButtonLongPress startDuration=0.35 tickDuration=0.1
  Text anchor=stretch-top pivot=(0.5,1) margin=(26,14,26,-62)
    + Label style=button fontSize=36 autoSize hitTarget=false
    + TermLabel term=Button/HoldToGrow label=@:Label
  Cost anchor=bottom pivot=(0.5,0) pos=(0,24) size=(420,54)
    + StackLayout align=Center spacing=8
    Coin size=(48,48)
      + Image sprite=hud/coin hitTarget=false
    Number size=(20,54)
      + Label style=number hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=NotEnough notEnoughColor=#FFB3A0
      + FitText
