# The sewing table: there is room before the machine.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,0.43)
    + BoxCollider enabled=false size=(0.8,0.14)
