ChestIcon anchor=stretch
  + Image keepAspect hitTarget=false
