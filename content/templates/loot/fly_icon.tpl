Icon size=(84,84)
  + Image keepAspect hitTarget=false
  + LootFlyUpIcon rndr=@:Image
  + GameObjectPoolChild releaseOnGameStateChange
