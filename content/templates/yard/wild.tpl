# Nobody has got round to this place yet.
Wild
  + DecorSprite
  + SpriteRenderer sprite=yard/wild
  + Animator controller=sway_tree
  + AnimRandomCycleOffset
