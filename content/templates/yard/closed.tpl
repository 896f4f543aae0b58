# Not all places are done yet.
Closed anchor=stretch
  + Image sprite=hud/lock keepAspect hitTarget=false
