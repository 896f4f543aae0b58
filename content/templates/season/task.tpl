# A daily task, its progress and its points.
Task size=(900,104)
  + Image sprite=ui/card pixelScale=0.7 hitTarget=false
  + BattlePassTaskCellView descText=@Text progressText=@Open/Text progressBar=@Open/Fill uiRewardPool=@Prize claimButton=@Take notCompletedPanel=@Open claimedPanel=@Done
  Prize anchor=left pivot=(0.5,0.5) pos=(64,2) size=(92,96)
    + StackLayout align=Center
    + UIObjectPool prefab=race/prize_icon
  Text anchor=stretch margin=(130,6,300,12)
    + Label style=strong fontSize=34 align=Left wrap autoSize hitTarget=false
  Open anchor=right pivot=(1,0.5) pos=(-26,2) size=(250,50)
    + Image sprite=ui/bar_frame hitTarget=false
    Fill anchor=stretch margin=(8,8,8,9)
      + Image sprite=ui/bar_fill fillDirection=Right hitTarget=false
    Text anchor=stretch margin=(8,2,8,4)
      + Label style=label fontSize=28 autoSize hitTarget=false
  Take : ui/button anchor=right pivot=(1,0.5) pos=(-18,4) size=(230,86)
    + TermLabel term=Season/Take label=@Label/Text
  Done anchor=right pivot=(0.5,0.5) pos=(-132,2) size=(78,78) inactive
    + Image sprite=ui/tick keepAspect hitTarget=false
