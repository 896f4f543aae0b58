# Marks a button behind which something can be done now.
Badge size=(48,48)
  + Image sprite=ui/badge hitTarget=false
  + AnimSimple duration=0.45 animateScale scale="0:0 0.45:1.25 0.7:0.92 1:1"
  Text anchor=stretch margin=(4,2,4,6)
    + Label style=label fontSize=25 autoSize text=! hitTarget=false
