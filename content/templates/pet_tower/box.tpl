# The place of a box. Its content is shown above it.
Box size=(130,112)
  + CanvasGroup
  + GraphicSelectable
  + UITowerGridBoxView MyWorldViewPrefab={path=pet_tower/parcel} button=@ LootInfo=@Loot RandomShiftGroup=@Place LootGroup=@Loot
  + UIButton
  Place anchor=bottom pivot=(0.5,0) size=(120,112)
  Loot : pet_tower/item anchor=center pos=(0,12) size=(124,104)
