Message size=(820,96)
  + CanvasGroup blocksHits=false
  + Animator controller=message
  + UISystemAnimText systemText=@Pill/Text anim=@
  Pill anchor=stretch
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(40,10,40,14)
      + Label style=number autoSize hitTarget=false
