# One place of the yard.
Place
  + SortingGroup
  + DecorSlotView anchorDecorSprite=@Look sortingGroups=(@:SortingGroup) selectableObj=@:SelectableObject
  + BoxCollider
  + SelectableObject
  Look
    + Anchor containerTransform=^
