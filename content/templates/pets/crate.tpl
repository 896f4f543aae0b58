# A crate of biscuits on a floor.
Crate scale=0.62
  + SpriteRenderer sprite=pets/crate sortingOrder=26
  + PetBalloonCrateView spriteRenderer=@:SpriteRenderer selectableObj=@:SelectableObject
  + BoxCollider size=(0.9,0.8) offset=(0,0.35)
  + SelectableObject
