# Who lives by the sea climbs ropes.
Ladder
  + SpriteRenderer sprite=floor/ladder_rope sortingOrder=4
