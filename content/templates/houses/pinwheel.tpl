# The pinwheel turns when it is put down, and when it is tapped.
Decor : houses/decor
  + HouseDecorWheelSpin discChildName=Disc selectableObj=@
  + SelectableObject
  Disc pos=(0,0.63)
    + SpriteRenderer sprite=houses/pinwheel_disc sortingOrder=1
