# The Lighthouse.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves@teal
  Roof
    + SpriteRenderer sprite=floor/roof_lighthouse drawnSize=(1140,154)
    Ridge px=(66,0) scale=0.9
      + SpriteRenderer sprite=floor/roof_lighthouse_tower
    Gull px=(470,-124) scale=0.78
      + SpriteRenderer sprite=floor/roof_gull sortingLayer=Background sortingOrder=7
      + Animator controller=sway
    Beam px=(66,-146)
      + SpriteRenderer sprite=floor/roof_lighthouse_beam sortingLayer=Background sortingOrder=-1
      + Animator controller=beacon
