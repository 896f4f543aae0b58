# The background of every bar at the bottom of the screen, wide enough for the widest window.
Back anchor=stretch margin=(-6000,0,-6000,-30)
  + Image sprite=ui/navbar
