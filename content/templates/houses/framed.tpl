# A stand that shows a sample, clipped to the shape of its frame.
Decor
  + SortingGroup
  + HouseDecorSpriteFramed selectableObj=@ spriteRndr=@Picture sortingGroup=@ coveringAssetRndr=@Sample
  + SelectableObject
  + BoxCollider
  Picture
    + SpriteRenderer
  Frame
    + SpriteMask
    + TolAssetSpriteMask
  Sample
    + SpriteRenderer sortingOrder=1 maskInteraction=Inside
    + TolAssetSpriteRenderer
