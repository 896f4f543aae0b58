# A bear that is put into the bed lies under the blanket.
Decor : houses/decor
  + HouseDecorSprite surfaceColl=@Inside frontOverlay=@Front
  Inside pos=(0,0.18)
    + BoxCollider enabled=false size=(0.95,0.52)
  Front
    + SortingGroup
    + HouseDecorFrontOverlay sortingGroup=@
    + SpriteRenderer sprite=room/bed_front@teal
