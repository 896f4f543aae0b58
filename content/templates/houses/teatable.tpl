# The tea table: small things stand on its top.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,0.27)
    + BoxCollider enabled=false size=(0.78,0.16)
