# The green button on a floor's beam, with the level before it.
Level size=(400,66)
  + UIFloorLevelButton button=@Button levelText=@Lvl costText=@Button/Cost progress=@Stars/Fill
  Lvl anchor=left pivot=(0,0.5) pos=(0,8) size=(150,40)
    + Label style=label fontSize=29 align=Right hitTarget=false
  Stars anchor=left pivot=(0,0.5) pos=(26,-18) size=(124,14)
    + Image sprite=ui/bar_frame pixelScale=0.3 hitTarget=false
    Fill anchor=stretch margin=(3,3,3,3)
      + Image sprite=ui/bar_fill pixelScale=0.3 fillDirection=Right hitTarget=false
  Button anchor=right pivot=(1,0.5) size=(232,66)
    + Image sprite=ui/btn_green pixelScale=0.5
    + UIButton
    Up anchor=left pos=(18,3) size=(32,32)
      + Image sprite=ui/up keepAspect hitTarget=false
    Coin anchor=left pos=(54,3) size=(34,34)
      + Image sprite=hud/coin keepAspect hitTarget=false
    Cost anchor=stretch margin=(94,4,14,12)
      + Label style=label fontSize=29 autoSize align=Left hitTarget=false
