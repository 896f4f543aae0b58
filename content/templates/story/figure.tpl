Figure anchor=stretch
  + RigImage hitTarget=false
