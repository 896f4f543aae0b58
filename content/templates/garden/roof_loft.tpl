# The Rope Loft.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_boards
  Roof
    + SpriteRenderer sprite=floor/roof_loft drawnSize=(1140,172)
    Ridge px=(100,0) scale=0.88
      + SpriteRenderer sprite=floor/roof_loft_gable
    Hoist px=(254,-143) scale=0.8
      + SpriteRenderer sprite=floor/roof_loft_hoist sortingLayer=Background sortingOrder=7
      + Animator controller=sway
