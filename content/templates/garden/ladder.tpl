# The ladder from the floor below.
Ladder
  + SpriteRenderer sprite=floor/ladder sortingOrder=4
