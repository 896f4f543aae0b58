# The speech bubble of the furniture seller, with the time until the stock changes.
Seller
  + UnitViewDecorShopGuestBubbleWidget resetTimer=@Time
  Bubble : garden/bubble
  Time rect pos=(0,0.5) size=(150,64) pivot=(0.5,0) scale=0.0045
    + Canvas mode=World sortingLayer=Foreground sortingOrder=2
    + Image sprite=ui/pill pixelScale=0.7 hitTarget=false
    + UITimer timerText=@Text m_timeFormat=Mixed
    Text anchor=stretch margin=(18,4,18,8)
      + Label style=number fontSize=38 autoSize hitTarget=false
