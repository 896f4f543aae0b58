# What comes next to a place, small.
Thumbnail anchor=stretch
  + Image keepAspect hitTarget=false
