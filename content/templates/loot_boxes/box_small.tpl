Box anchor=stretch
  + Image sprite=chest/closed@teal keepAspect hitTarget=false
