# The kitchen: there is room beside the sink.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Top
  Top pos=(0,0.54)
    + BoxCollider enabled=false size=(1.1,0.14)
