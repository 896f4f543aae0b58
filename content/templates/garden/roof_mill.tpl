# The Mill House.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_shakes
  Roof
    + SpriteRenderer sprite=floor/roof_mill drawnSize=(1140,170)
    Ridge px=(90,0) scale=0.84
      + SpriteRenderer sprite=floor/roof_mill_tower
    Sail px=(92,-108) scale=0.7
      + SpriteRenderer sprite=floor/roof_mill_sail sortingLayer=Background sortingOrder=7
      + Animator controller=mill
