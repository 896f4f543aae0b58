# A prize, and the number of levels that it takes.
Goal size=(158,264)
  + EventGoalCell prize=@Prize:UIChestInfoList levelText=@Levels/Number done=@Done
  + Image sprite=ui/card hitTarget=false
  Prize : loot/reward anchor=top pivot=(0.5,1) pos=(0,-8) size=(146,164)
  Levels anchor=bottom pivot=(0.5,0) pos=(0,18) size=(146,60)
    + Image sprite=ui/pill hitTarget=false
    Number anchor=stretch margin=(8,4,8,8)
      + Label style=number fontSize=32 autoSize hitTarget=false
  Done : ui/done anchor=top-right pos=(6,8)
