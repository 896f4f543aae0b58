# A heart that flies to the level that it pays for.
Heart size=(64,64)
  + GameObjectPoolChild
  + Image sprite=hud/heart keepAspect hitTarget=false
