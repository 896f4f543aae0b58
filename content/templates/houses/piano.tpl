# The piano: small pieces can stand on it.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,0.87)
    + BoxCollider enabled=false size=(1,0.14)
