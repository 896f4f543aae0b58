# What grows in the yard.
Decor : yard/decor
  + Animator controller=sway_tree
  + AnimRandomCycleOffset
