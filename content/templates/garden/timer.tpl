# The progress of a working bear: a ring that fills around the crop.
Timer rect size=(72,72) pivot=(0.5,0) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=2
  + StaffSprite cropIconRndrs=(@Crop:TolAssetSpriteRenderer)
  Disc anchor=stretch
    + Image sprite=ui/round@linen hitTarget=false
  Share anchor=stretch margin=(7,7,7,7)
    + Image sprite=ui/pie fillDirection=Clockwise hitTarget=false
  Crop size=(46,46)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
