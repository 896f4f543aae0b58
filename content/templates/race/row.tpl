# A row of the leaderboard: place, figure, name, prize, points.
Row size=(880,112)
  + Image sprite=ui/card hitTarget=false
  + UIRaceLeaderboardCell nameText=@Name rankText=@Medal/Place scoreText=@Points rankSpriteSelector=@Medal unitInfo=@Figure:UIUnitInfo rewardPool=@Prizes
  Medal anchor=left pivot=(0.5,0.5) pos=(60,0) size=(82,82)
    + Image hitTarget=false
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=(race/medal1,race/medal2,race/medal3,race/medal4)
    Place anchor=stretch margin=(4,4,4,8)
      + Label style=strong fontSize=34 autoSize hitTarget=false
  Figure anchor=left pivot=(0.5,0.5) pos=(158,4) size=(104,104)
    + RigImage look=maple hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Name anchor=left pivot=(0,0.5) pos=(222,0) size=(270,60)
    + Label style=strong fontSize=32 align=Left autoSize minSize=24 endsInDots hitTarget=false
  Prizes anchor=right pivot=(1,0.5) pos=(-186,0) size=(190,84)
    + StackLayout spacing=4 align=Right
    + UIObjectPool prefab=race/prize_icon
  Points anchor=right pivot=(1,0.5) pos=(-26,0) size=(150,60)
    + Label style=strong fontSize=36 align=Right autoSize hitTarget=false
