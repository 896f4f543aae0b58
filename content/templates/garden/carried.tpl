# What somebody carries in their arms.
Carried
  + SpriteRenderer sortingOrder=1
