# A planter with its plant, and a sign on the beam below, where no bear stands in front of it.
Bed
  + SortingGroup
  + CropSlotView sortingGroups=(@:SortingGroup) anchorCropSprite=@Plant:Anchor selectableObj=@:SelectableObject
  + BoxCollider size=(0.62,0.9) offset=(0,0.4)
  + SelectableObject
  + SpriteRenderer sprite=props/planter@sun
  Plant px=(0,-80)
    + Anchor containerTransform=@
  Sign : greenhouse/sign pos=(0,-0.32)
