# The quest: what is wanted and how far it is. It glows when there is something to take.
Quest size=(120,150)
  + QuestHudButton button=@:UIButton icon=@Disc/Icon progress=@Bar/Fill completedPanel=@Disc/Done inProgressPanel=@Bar
  + UIButton
  + Image color=#00000000
  Disc anchor=top pivot=(0.5,1) size=(112,112)
    + Image sprite=ui/round hitTarget=false
    Icon anchor=center pos=(0,4) size=(78,78)
      + Image sprite=hud/quest keepAspect hitTarget=false
    Done : hud/badge anchor=top-right pos=(-8,-8)
  Bar anchor=bottom pivot=(0.5,0) pos=(0,4) size=(112,26)
    + Image sprite=ui/bar_frame pixelScale=0.5 hitTarget=false
    Fill anchor=stretch margin=(4,4,4,5)
      + Image sprite=ui/bar_fill pixelScale=0.5 fillDirection=Right hitTarget=false
