# Something can be done now.
Badge size=(48,48)
  + Image sprite=ui/badge hitTarget=false
  Text anchor=stretch margin=(4,2,4,6)
    + Label style=label fontSize=25 autoSize text=! hitTarget=false
