# The cloth of every bar at the foot of the screen. It reaches far beyond its column, for windows as wide as two.
Back anchor=stretch margin=(-6000,0,-6000,-30)
  + Image sprite=ui/navbar
