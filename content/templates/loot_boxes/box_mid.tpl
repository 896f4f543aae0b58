Box anchor=stretch
  + Image sprite=chest/closed@coral keepAspect hitTarget=false
