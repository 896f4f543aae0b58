Name size=(640,60)
  + Label style=heading fontSize=40 autoSize hitTarget=false
