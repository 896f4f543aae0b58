# A planter with its plant. The plant stands on the soil's edge.
Crop
  + CropView planter=@:SpriteRenderer plant=@Plant
  + PlacementCrop
  + SpriteRenderer sprite=props/planter@sun sortingOrder=10
  Plant px=(0,-80)
    + SpriteRenderer sprite=crops/carrot1 sortingOrder=11
    + Animator controller=sway
    + AnimRandomCycleOffset
