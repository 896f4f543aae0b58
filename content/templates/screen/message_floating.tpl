Message size=(600,70)
  + CanvasGroup blocksHits=false
  + UISystemText systemText=@Text
  Text anchor=stretch
    + Label style=gain autoSize hitTarget=false
