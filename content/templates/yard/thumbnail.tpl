# A small picture of what is built next.
Thumbnail anchor=stretch
  + Image keepAspect hitTarget=false
