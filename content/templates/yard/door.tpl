# A sign at the yard door of the lounge.
YardDoor rect size=(190,150) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground
  + Raycaster
  + YardDoor button=@Sign:UIButton sign=@Sign alert=@Sign/Alert
  Sign anchor=stretch inactive
    + Image sprite=ui/tag
    + UIButton
    + SelectableAudioTriggers
    Icon anchor=top pivot=(0.5,1) pos=(0,-14) size=(84,84)
      + Image sprite=yard/flowerbed keepAspect hitTarget=false
    Text anchor=bottom pivot=(0.5,0) pos=(0,12) size=(170,40)
      + Label style=sign fontSize=30 autoSize hitTarget=false text=""
      + TermLabel term=Yard/Door label=@:Label
    Alert : hud/badge anchor=top-right pos=(-4,-4)
