Row size=(440,110)
  + GalleryCell number=@Number cellSize=(440,110)
  + Image sprite=ui/card
  Icon anchor=left pivot=(0,0.5) pos=(24,2) size=(76,76)
    + Image sprite=hud/gift keepAspect hitTarget=false
  Number anchor=stretch margin=(120,10,20,14)
    + Label style=heading align=Left hitTarget=false
