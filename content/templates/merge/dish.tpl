# On its way from the table to who wanted it.
Dish size=(88,88)
  + Image keepAspect hitTarget=false
  + TolAssetSpriteRenderer
  + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
