# A dish that flies from the board to the guest who ordered it.
Dish size=(88,88)
  + Image keepAspect hitTarget=false
  + TolAssetSpriteRenderer
  + UIMergeItemInfoIcon spriteRndr=@:TolAssetSpriteRenderer
