Decor
  + DecorSprite spriteRndrs=(@:SpriteRenderer)
  + SpriteRenderer
