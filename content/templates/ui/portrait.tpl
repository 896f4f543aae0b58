# The picture that a stage's camera draws, filling its place.
Portrait anchor=stretch
  + RawImage hitTarget=false
  + RenderToUITarget rawImage=@
