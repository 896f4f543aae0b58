# A line of speech above a head.
Say rect size=(430,130) pivot=(0.5,0) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=8
  + SpeechLabel label=@Text
  + Image sprite=ui/card hitTarget=false
  Text anchor=stretch margin=(22,10,22,12)
    + Label style=body fontSize=30 wrap autoSize hitTarget=false
