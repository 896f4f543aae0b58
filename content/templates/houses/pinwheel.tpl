# The pinwheel turns when it is put down, and when it is tapped.
Decor : houses/decor
  + HouseDecorWheelSpin discChildName=Disc
  + SelectableObject onClick=^HouseDecorWheelSpin.SpinOnPing
  Disc pos=(0,0.63)
    + SpriteRenderer sprite=houses/pinwheel_disc sortingOrder=1
