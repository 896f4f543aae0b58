# The green button on a floor's beam, with the crop's level before it. At the highest level a rosette replaces it.
Level size=(400,66)
  + UIFloorLevelButton holdButton=@Button levelText=@Lvl costText=@Button/Cost progress=@Stars/Fill grownPanel=@Grown
  Lvl anchor=left pivot=(0,0.5) pos=(0,8) size=(150,40)
    + Label style=label fontSize=29 align=Right hitTarget=false
  Stars anchor=left pivot=(0,0.5) pos=(26,-18) size=(124,14)
    + Image sprite=ui/bar_frame pixelScale=0.3 hitTarget=false
    Fill anchor=stretch margin=(3,3,3,3)
      + Image sprite=ui/bar_fill pixelScale=0.3 fillDirection=Right hitTarget=false
  Button anchor=right pivot=(1,0.5) size=(232,66)
    + Image sprite=ui/btn_green pixelScale=0.5
    + UIButton pressScale=0.97
    + UIButtonLongPress startDuration=0.35 tickDuration=0.1
    Up anchor=left pos=(18,3) size=(32,32)
      + Image sprite=ui/up keepAspect hitTarget=false
    Coin anchor=left pos=(54,3) size=(34,34)
      + Image sprite=hud/coin keepAspect hitTarget=false
    Cost anchor=stretch margin=(94,4,14,12)
      + Label style=label fontSize=29 autoSize align=Left hitTarget=false
  Grown anchor=left pivot=(0,0.5) pos=(164,2) size=(72,72) inactive
    + Image sprite=ui/rosette hitTarget=false
