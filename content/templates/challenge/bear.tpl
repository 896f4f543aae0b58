Bear size=(330,420)
  + RigImage hitTarget=false flipX=true
  + UIUnitInfoIcon figure=@:RigImage
