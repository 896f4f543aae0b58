# The Mill House.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_shakes
  Roof
    + SpriteRenderer sprite=floor/roof_mill drawnSize=(1140,170)
    Ridge px=(84,0) scale=0.84
      + SpriteRenderer sprite=floor/roof_mill_tower
    Sail px=(84,-113) scale=0.8
      + SpriteRenderer sprite=floor/roof_mill_sail sortingLayer=Background sortingOrder=7
      + Animator controller=mill
