# A short message, as wide as its text.
Message size=(10,10)
  + CanvasGroup blocksHits=false
  + Animator controller=message
  + UISystemAnimText systemText=@Pill/Text anim=@
  Pill anchor=center size=(940,110)
    + Image sprite=ui/pill hitTarget=false
    + StackLayout align=Center padding=(52,28,52,34) fitWidth fitHeight
    Text size=(820,48)
      + Label style=number fontSize=34 wrap hitTarget=false
      + FitText height maxWidth=840
