# A pet's name. A click changes it.
NameTag size=(460,84)
  + Image sprite=ui/tag
  + UIButton pressScale=0.96
  + SelectableAudioTriggers
  Text anchor=stretch margin=(60,6,60,14)
    + Label style=heading fontSize=44 autoSize hitTarget=false
  Edit anchor=right pivot=(0.5,0.5) pos=(-40,4) size=(40,40)
    + Image sprite=ui/arrow hitTarget=false
