# A planter with its plant and a sign on its front.
Bed
  + SortingGroup
  + CropSlotView sortingGroups=(@:SortingGroup) anchorCropSprite=@Plant:Anchor
  + SpriteRenderer sprite=props/planter@sun
  Plant px=(0,-80)
    + Anchor containerTransform=@
  Sign : greenhouse/sign pos=(0,0.15)
