# A planter with its plant. The plant stands on the soil's edge.
Crop
  + CropView anchorPlanter=@Planter:Anchor plant=@Plant
  Planter
    + Anchor containerTransform=@
  Plant px=(0,-80)
    + SpriteRenderer sprite=crops/carrot1 sortingOrder=11
    + Animator controller=sway
    + AnimRandomCycleOffset
