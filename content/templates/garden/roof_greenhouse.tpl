# The Patched Greenhouse.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_glass
  Roof
    + SpriteRenderer sprite=floor/roof_greenhouse
    Ridge px=(64,-102) scale=0.85
      + SpriteRenderer sprite=floor/roof_flag
      + Animator controller=sway
