# A table for one guest, with something on it.
Table scale=0.86
  + SpriteRenderer sprite=props/table@teal sortingOrder=9
  On px=(22,-88) scale=0.42
    + SpriteRenderer sprite=items/tea sortingOrder=10
