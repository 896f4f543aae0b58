# The prizes in the garden of a race, and how far the next one is.
Prizes : hud/nav_button
  + EventGoalsHudButton button=@:UIButton progress=@Bar/Fill
  + TermLabel term=EventGarden/Prizes label=@Text
  Disc
    Icon pos=(0,16) size=(76,76)
      + Image sprite=hud/trophy
  Bar anchor=center pos=(0,-10) size=(106,26)
    + Image sprite=ui/bar_frame pixelScale=0.5 hitTarget=false
    Fill anchor=stretch margin=(4,4,4,5)
      + Image sprite=ui/bar_fill pixelScale=0.5 fillDirection=Right hitTarget=false
