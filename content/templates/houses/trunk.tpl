# A trunk: it stays closed while something stands on its lid.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Lid
  Lid pos=(0,0.4)
    + BoxCollider enabled=false size=(0.6,0.14)
