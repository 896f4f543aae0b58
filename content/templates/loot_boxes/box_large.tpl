Box anchor=stretch
  + Image sprite=chest/closed@plum keepAspect hitTarget=false
