# The ladder of the gardens by the sea.
Ladder
  + SpriteRenderer sprite=floor/ladder_rope sortingOrder=4
