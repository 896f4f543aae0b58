# A plant or hanging piece that sways.
Decor : houses/decor
  Picture
    + Animator controller=sway
    + AnimRandomCycleOffset
