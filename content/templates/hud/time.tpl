# The time left of an event, in the row of the counters.
Time anchor=top pivot=(0,1) pos=(156,-30) size=(236,72)
  + Image sprite=ui/pill
  + EventTimeHudButton button=@:UIButton timeText=@Text
  + UIButton pressScale=0.97
  Text anchor=stretch margin=(54,6,20,10)
    + Label style=number autoSize hitTarget=false
  Icon anchor=left pos=(-36,0) size=(82,82)
    + Image sprite=hud/clock
