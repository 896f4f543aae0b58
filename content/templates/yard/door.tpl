# A sign on the lounge's door to the yard.
YardDoor rect size=(200,104) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground
  + Raycaster
  + YardDoor button=@Sign:UIButton sign=@Sign alert=@Sign/Alert
  Sign anchor=stretch inactive
    + Image sprite=ui/tag
    + UIButton
    + SelectableAudioTriggers
    Icon anchor=left pivot=(0,0.5) pos=(14,4) size=(76,76)
      + Image sprite=yard/flowerbed keepAspect hitTarget=false
    Text anchor=stretch margin=(94,10,14,16)
      + Label style=sign fontSize=30 autoSize hitTarget=false text=""
      + TermLabel term=Yard/Door label=@:Label
    Alert : hud/badge anchor=top-left pos=(6,-6)
