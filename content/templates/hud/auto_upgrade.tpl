# The best thing to buy next. Hold it to go on buying.
Upgrade size=(470,124)
  + AutoUpgradeHudButton upgradeButton=@:UIButtonLongPress thumbnail=@Disc/Crop ring=@Ring/Fill levelText=@Text uiCost=@Price/Number
  + Image sprite=ui/btn_green
  + UIButton pressScale=0.97
  + UIButtonLongPress startDuration=0.35 tickDuration=0.1
  Disc anchor=left pos=(-26,8) size=(132,132)
    + Image sprite=ui/round@linen hitTarget=false
    Crop anchor=center pos=(0,6) size=(92,92)
      + Image sprite=items/carrot keepAspect hitTarget=false
  Text anchor=top-left pivot=(0,1) pos=(122,-10) size=(330,48)
    + Label style=label fontSize=32 autoSize align=Left hitTarget=false
  Price anchor=bottom-left pivot=(0,0) pos=(122,20) size=(330,48)
    Coin anchor=left pos=(0,0) size=(44,44)
      + Image sprite=hud/coin hitTarget=false
    Number anchor=stretch margin=(52,0,0,0)
      + Label style=number autoSize align=Left hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=NotEnough
  Ring anchor=bottom-left pivot=(0,0) pos=(122,14) size=(310,10)
    Fill anchor=stretch
      + Image sprite=ui/bar_fill pixelScale=0.25 fillDirection=Right fillAmount=0 hitTarget=false
