# The pinwheel turns when it is put down, and when it is tapped.
Decor : house/decor
  + HouseDecorWheelSpin discChildName=Disc
  + SelectableObject onClick=^HouseDecorWheelSpin.SpinOnPing
  Disc pos=(0,0.63)
    + SpriteRenderer sprite=house/pinwheel_disc sortingOrder=1
