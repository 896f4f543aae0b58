# A place that has not been cleared yet.
Wild
  + DecorSprite
  + SpriteRenderer sprite=yard/wild
  + Animator controller=sway_tree
  + AnimRandomCycleOffset
