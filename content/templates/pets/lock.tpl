Lock anchor=stretch
  + Image sprite=hud/lock keepAspect hitTarget=false
