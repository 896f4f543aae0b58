# A lock, until all places of the yard are finished.
Closed anchor=stretch
  + Image sprite=hud/lock keepAspect hitTarget=false
