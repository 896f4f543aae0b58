# Replaces the price of a sold offer: the time until the next one, or a note that the player owns it.
Over size=(250,88)
  + StoreItemInfoList infoList=(@Back,@Mine)
  Back anchor=stretch margin=(10,6,10,10)
    + Image sprite=ui/pill hitTarget=false
    + UITimer timerText=@Text m_timeFormat=Mixed
    + StoreItemInfoBackIn timerPanel=@ timer=@:UITimer
    Icon anchor=left pivot=(0,0.5) pos=(14,2) size=(50,50)
      + Image sprite=hud/clock keepAspect hitTarget=false
    Text anchor=stretch margin=(68,4,16,8)
      + Label style=number fontSize=32 autoSize hitTarget=false
  Mine anchor=stretch
    + StoreItemInfoPurchaseCount purchasedAllPanel=@Text
    Text anchor=stretch
      + Label style=heading fontSize=36 autoSize hitTarget=false
      + TermLabel term=Shop/Yours
