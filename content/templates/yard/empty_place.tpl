# Nothing stands here yet.
Empty
  + DecorSprite
  + SpriteRenderer sprite=yard/place
