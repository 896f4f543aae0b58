# The Lantern Castle.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_battlements
  Roof
    + SpriteRenderer sprite=floor/roof_castle drawnSize=(1148,152)
    Ridge px=(82,0)
      + SpriteRenderer sprite=floor/roof_castle_tower
    Tower px=(564,0) scale=0.7
      + SpriteRenderer sprite=floor/roof_castle_tower sortingLayer=Background sortingOrder=7
    Flag px=(320,-86) scale=0.9
      + SpriteRenderer sprite=floor/roof_flag@sun sortingLayer=Background sortingOrder=7
      + Animator controller=sway
