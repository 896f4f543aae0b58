Decor
  + DecorSprite spriteRndrs=(@:SpriteRenderer)
  + SpriteRenderer
  + Obstacle picture=@:SpriteRenderer
