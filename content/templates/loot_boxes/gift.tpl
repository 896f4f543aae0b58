# A reward from a box, shown large on rays.
Gift anchor=center size=(900,900)
  + Animator controller=gift
  + AudioTrigger
  Rays anchor=center pos=(0,60) size=(980,980)
    + CanvasGroup alpha=0.8 blocksHits=false
    Turning anchor=stretch
      + Image sprite=ui/rays keepAspect hitTarget=false
      + Spin degreesPerSec=8
  Thing anchor=center pos=(0,60) size=(360,360)
  Words anchor=center pos=(0,-270) size=(820,230)
    + CanvasGroup blocksHits=false
