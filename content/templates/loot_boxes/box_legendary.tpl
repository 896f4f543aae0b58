Box anchor=stretch
  + Image sprite=chest/closed keepAspect hitTarget=false
