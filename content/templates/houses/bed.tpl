# A bear that is put into the bed lies under the blanket.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Inside frontOverlay=@Front
  Inside pos=(0,0.26)
    + BoxCollider enabled=false size=(0.6,0.44)
  Front
    + SortingGroup
    + HouseDecorFrontOverlay sortingGroup=@
    + SpriteRenderer sprite=room/bed_front
  Picture
    + Obstacle depth=0.48
