# A plant, or what hangs on the wall.
Decor : houses/decor
  Picture
    + Animator controller=sway
    + AnimRandomCycleOffset
