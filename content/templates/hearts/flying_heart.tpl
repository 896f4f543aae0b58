# One of the hearts that became a level.
Heart size=(64,64)
  + GameObjectPoolChild
  + Image sprite=hud/heart keepAspect hitTarget=false
