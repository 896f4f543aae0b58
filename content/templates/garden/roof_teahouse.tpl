# The Tea House.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_pans
  Roof
    + SpriteRenderer sprite=floor/roof_teahouse drawnSize=(1160,166)
    Ridge px=(66,0) scale=0.9
      + SpriteRenderer sprite=floor/roof_teahouse_tower
    Lamp0 px=(40,-10)
      + SpriteRenderer sprite=floor/roof_teahouse_lamp sortingLayer=Background sortingOrder=7
      + Animator controller=sway
      + AnimRandomCycleOffset
    Lamp1 px=(1040,-10)
      + SpriteRenderer sprite=floor/roof_teahouse_lamp sortingLayer=Background sortingOrder=7
      + Animator controller=sway
      + AnimRandomCycleOffset
