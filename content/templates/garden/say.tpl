# A line of speech above a head; its tail points there.
Say rect size=(430,130) pivot=(0.5,0) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=8
  + SpeechLabel label=@Text tail=@Tail
  + Image sprite=ui/card hitTarget=false
  Tail anchor=bottom pivot=(0.5,1) pos=(0,9) size=(56,44)
    + Image sprite=ui/tail hitTarget=false
  Text anchor=stretch margin=(22,10,22,12)
    + Label style=body fontSize=30 wrap autoSize hitTarget=false
