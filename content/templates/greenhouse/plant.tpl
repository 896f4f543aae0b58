# The plant in a bed.
Plant
  + CropSprite spriteRenderer=@:SpriteRenderer
  + SpriteRenderer sortingOrder=1
  + Animator controller=sway
  + AnimRandomCycleOffset
