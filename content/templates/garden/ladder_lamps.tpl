# The ladder of the gardens on the hill.
Ladder
  + SpriteRenderer sprite=floor/ladder_lamps sortingOrder=4
