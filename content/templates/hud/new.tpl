# Marks something that the player has not seen yet.
New size=(52,52)
  + Image sprite=ui/badge hitTarget=false
  + AnimSimple duration=0.5 animateScale scale="0:0 0.45:1.3 0.7:0.9 1:1"
  Star anchor=stretch margin=(10,8,10,12)
    + Image sprite=hud/star keepAspect hitTarget=false
