# The bear that a button is about, on its edge.
Bear anchor=left pos=(0,16) size=(104,116)
  + UIAvatarIcon figure=@
  + RigImage look=you hitTarget=false
