# A step of the series: its pieces, and its price.
Card size=(840,346)
  + Image sprite=ui/card
  + UIButton pressScale=1
  + Animator controller=call
  + DecorSeriesCardView animator=@:Animator stepText=@Step circles=(@A,@B,@C) costButton=@Price cardButton=@:UIButton priceButton=@Price:UIButton
  Step anchor=top-left pivot=(0,1) pos=(34,-24) size=(400,54)
    + Label style=heading fontSize=36 align=Left hitTarget=false
  A : store/series_circle anchor=bottom-left pivot=(0,0) pos=(28,34)
  B : store/series_circle anchor=bottom-left pivot=(0,0) pos=(238,34)
  C : store/series_circle anchor=bottom-left pivot=(0,0) pos=(448,34)
  Price : store/price anchor=top-right pivot=(1,1) pos=(-26,-24) size=(230,100)
    + UICostButton anchorAlert=@Alert
    Alert anchor=top-right pos=(-8,-8) size=(48,48)
      + UIAnchor prefab=hud/badge
