# A message that appears at an object and rises from there.
Message size=(10,10)
  + CanvasGroup blocksHits=false
  + UISystemFloatingText systemText=@Pill/Text canvasGroup=@ textTrans=@Pill moveDist=40
  Pill anchor=center pivot=(0.5,0) size=(600,96)
    + Image sprite=ui/pill hitTarget=false
    + StackLayout align=Center padding=(40,20,40,26) fitWidth fitHeight
    Text size=(520,48)
      + Label style=number fontSize=32 wrap hitTarget=false
      + FitText height maxWidth=560
