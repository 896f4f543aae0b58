# The Kite Tower.
Garden : garden/garden
  + GardenView roofHeight=0.4 eaves=ui/eaves_diamonds
  Roof
    + SpriteRenderer sprite=floor/roof_kite drawnSize=(1140,140)
    Ridge px=(84,0)
      + SpriteRenderer sprite=floor/roof_kite_tower
    Kite px=(142,-98)
      + SpriteRenderer sprite=floor/roof_kite_flying sortingLayer=Background sortingOrder=7
      + Animator controller=sway
