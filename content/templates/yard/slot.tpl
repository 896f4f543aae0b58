# One place of the yard.
Place
  + SortingGroup
  + DecorSlotView anchorDecorSprite=@Look sortingGroups=(@:SortingGroup)
  Look
    + Anchor containerTransform=^
