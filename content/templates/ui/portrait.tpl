# Shows the image that the camera of a portrait_stage renders.
Portrait anchor=stretch
  + RawImage hitTarget=false
  + RenderToUITarget rawImage=@
