# Something that the host lends for the task.
Piece size=(124,124)
  + Image sprite=ui/card hitTarget=false
  + UIHouseDecorInfoIcon thumbnailRndr=@Picture
  Picture anchor=stretch margin=(12,12,12,12)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
