# A balloon with biscuits: one biscuit on a string, a crate under one to three balloons, or a heavy one under golden ones.
Balloon scale=0.9
  + PetBalloonView SingleBalloon=@Single SingleBalloonSelector=@Single SmallCrateBalloon=@Crate SmallCrateSelector=@Crate SuperCrateBalloon=@Heavy selectableObj=@:SelectableObject
  + BoxCollider size=(0.9,1.2) offset=(0,0.2)
  + SelectableObject
  Single
    + SpriteRenderer sprite=pets/balloon sortingLayer=Foreground sortingOrder=2
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=(pets/balloon,pets/balloon@teal,pets/balloon@lilac,pets/balloon@moss)
    Biscuit pos=(0,0.05) angle=38 scale=0.36
      + SpriteRenderer sprite=items/biscuit sortingLayer=Foreground sortingOrder=3
  Crate pos=(0,-0.3)
    + SpriteRenderer sprite=pets/bunch1 sortingLayer=Foreground sortingOrder=2
    + TolAssetSpriteRenderer
    + SpriteSelector spriteRenderer=@ sprites=(pets/bunch1,pets/bunch2,pets/bunch3)
  Heavy pos=(0,-0.34)
    + SpriteRenderer sprite=pets/bunch_gold sortingLayer=Foreground sortingOrder=2
