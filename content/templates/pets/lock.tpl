Lock anchor=stretch
  + Image sprite=ui/lock keepAspect hitTarget=false
