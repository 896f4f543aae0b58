# The effect of an upgrade: a banner for stars and perks, a rolling number for single levels.
Result rect anchor=stretch
  + UIUpgradeResult majorPanel=@Major majorTitleText=@Major/Title majorText=@Major/Text minorPanel=@Minor minorDescText=@Minor/Text minorOldValText=@Minor/Old minorNewValText=@Minor/New
  Major anchor=top pivot=(0.5,1) size=(760,190) inactive
    + CanvasGroup
    + Image sprite=ui/ribbon hitTarget=false
    Title anchor=stretch margin=(90,18,90,96)
      + Label style=title fontSize=44 autoSize hitTarget=false
    Text anchor=stretch margin=(90,78,90,44)
      + Label style=label fontSize=32 autoSize hitTarget=false
  Minor anchor=bottom pivot=(0.5,0) pos=(0,312) size=(430,70) inactive
    + CanvasGroup
    + Image sprite=ui/pill hitTarget=false
    Text anchor=left pos=(22,2) size=(150,50)
      + Label style=label fontSize=27 autoSize align=Left hitTarget=false
    Old anchor=left pos=(178,2) size=(100,50)
      + Label style=label fontSize=27 autoSize hitTarget=false
    Arrow anchor=left pivot=(0.5,0.5) pos=(301,4) size=(34,34) angle=-90
      + Image sprite=ui/up keepAspect hitTarget=false
    New anchor=left pos=(322,2) size=(96,50)
      + Label style=number fontSize=30 autoSize hitTarget=false
