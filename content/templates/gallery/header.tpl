Header size=(440,64)
  + GalleryCell number=@Number cellSize=(440,64)
  + Image sprite=ui/pill
  Number anchor=stretch margin=(20,4,20,10)
    + Label style=number autoSize hitTarget=false
