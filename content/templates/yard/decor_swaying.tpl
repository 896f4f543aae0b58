# A plant that sways in the wind.
Decor : yard/decor
  + Animator controller=sway_tree
  + AnimRandomCycleOffset
