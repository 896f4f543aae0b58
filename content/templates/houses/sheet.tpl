# The felt sheet at the bottom of the screen, below the room.
Sheet anchor=stretch-bottom pivot=(0.5,0) pos=(0,126) size=(0,636)
  + Image sprite=ui/panel@lilac
  Paper anchor=stretch margin=(34,34,34,40)
    + Image sprite=ui/paper_hearts mode=Tiled color=#A98AD024 hitTarget=false
