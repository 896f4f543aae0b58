Tile size=(140,140)
  + GalleryCell number=@Number cellSize=(140,140)
  + Image sprite=ui/round@linen
  Number anchor=stretch margin=(16,16,16,20)
    + Label style=number autoSize hitTarget=false
