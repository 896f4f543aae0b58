# The state of the season's guest: a clock, or a bubble that can be clicked.
SeasonGuest
  + BattlePassUnitHud timerPanel=@Timer timerText=@Timer/Time readyPanel=@Ready
  Timer rect size=(168,64) pivot=(0.5,0) scale=0.0045
    + Canvas mode=World sortingLayer=Foreground sortingOrder=2
    + Image sprite=ui/pill pixelScale=0.7 hitTarget=false
    Cup anchor=left pos=(12,6) size=(62,62)
      + Image sprite=hud/tea hitTarget=false
    Time anchor=stretch margin=(62,6,14,10)
      + Label style=number fontSize=30 autoSize hitTarget=false
  Ready : garden/bubble
