# "+320" rising from where it was earned.
Gain rect size=(300,70) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=5
  + CanvasGroup
  + GainText label=@Text coin=@Coin
  Coin anchor=left pos=(8,0) size=(54,54)
    + Image sprite=hud/coin hitTarget=false
  Text anchor=stretch margin=(70,0,0,0)
    + Label style=gain align=Left hitTarget=false
