Message size=(940,124)
  + CanvasGroup blocksHits=false
  + Animator controller=message
  + UISystemAnimText systemText=@Pill/Text anim=@
  Pill anchor=stretch
    + Image sprite=ui/pill hitTarget=false
    Text anchor=stretch margin=(56,12,56,18)
      + Label style=number fontSize=34 wrap autoSize hitTarget=false
