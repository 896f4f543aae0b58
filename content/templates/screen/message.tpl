Message size=(820,96)
  + CanvasGroup blocksHits=false
  + UISystemText systemText=@Text
  + Image sprite=ui/pill hitTarget=false
  Text anchor=stretch margin=(40,10,40,14)
    + Label style=number autoSize hitTarget=false
