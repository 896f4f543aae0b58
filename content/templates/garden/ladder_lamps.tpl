# The hill likes brass.
Ladder
  + SpriteRenderer sprite=floor/ladder_lamps sortingOrder=4
