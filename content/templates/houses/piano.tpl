# The piano carries a vase, a lamp, a radio.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,0.87)
    + BoxCollider enabled=false size=(1,0.14)
