Mood anchor=stretch
  Bubble anchor=stretch
    + Image sprite=ui/bubble keepAspect hitTarget=false
  Sign anchor=stretch margin=(28,24,28,36)
