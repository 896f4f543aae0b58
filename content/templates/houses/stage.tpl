# The stage in the shop for floors.
Decor : houses/framed
  + HouseDecorSpriteFramed covers=Flooring
  Frame pos=(0,0.014)
    + TolAssetSpriteMask sprite=houses/stage_top
  Sample pos=(-1.16,0.24) scale=(0.6,0.42,1)
