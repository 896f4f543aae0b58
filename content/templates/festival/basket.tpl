# The basket of the bear who collects tokens for the festival, and above his head how full it is.
Basket
  + FestivalBasketHud gatheringPanel=@Bar readyPanel=@Ready progressBar=@Bar
  Basket pos=(0.3,-0.88) scale=0.5
    + SpriteRenderer sprite=festival/basket sortingOrder=24
  Bar rect size=(150,34) pivot=(0.5,0) scale=0.0045
    + Canvas mode=World sortingLayer=Foreground sortingOrder=2
    + Image sprite=ui/bar_frame pixelScale=0.6 hitTarget=false
    + UIFillBarMulti fillBarData=[{imageFill=@Fill maxValue=1}]
    Fill anchor=stretch margin=(5,5,5,6)
      + Image sprite=ui/bar_fill@sun fillDirection=Right hitTarget=false
  Ready : garden/bubble
