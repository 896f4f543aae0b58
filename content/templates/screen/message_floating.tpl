Message size=(600,70)
  + CanvasGroup blocksHits=false
  + UISystemFloatingText systemText=@Text canvasGroup=@ textTrans=@Text
  Text size=(600,70)
    + Label style=gain autoSize hitTarget=false
