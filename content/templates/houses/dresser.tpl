# The dresser: the best pieces stand on its top.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,1.04)
    + BoxCollider enabled=false size=(0.74,0.14)
