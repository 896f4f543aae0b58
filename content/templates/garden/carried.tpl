# What a bear carries in its arms.
Carried
  + SpriteRenderer sortingOrder=1
