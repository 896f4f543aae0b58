# The Boathouse, under a hull.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_hull
  Roof
    + SpriteRenderer sprite=floor/roof_boathouse
    Ridge px=(240,-90)
      + SpriteRenderer sprite=props/lifering
    Flag px=(64,-98) scale=0.85
      + SpriteRenderer sprite=floor/roof_flag@teal sortingLayer=Background sortingOrder=7
      + Animator controller=sway
    Gull px=(914,-163)
      + SpriteRenderer sprite=floor/roof_gull sortingLayer=Background sortingOrder=7
      + Animator controller=sway
