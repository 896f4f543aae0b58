# A balloon with a crate of biscuits.
Balloon scale=0.9
  + PetBalloonView VisibleSprite=@Envelope crate=@Crate selectableObj=@:SelectableObject
  + BoxCollider size=(0.8,1.1) offset=(0,0.2)
  + SelectableObject
  Envelope
    + SpriteRenderer sprite=pets/balloon sortingLayer=Foreground sortingOrder=2
  Crate pos=(0,-0.06) scale=0.36
    + SpriteRenderer sprite=chest/closed sortingLayer=Foreground sortingOrder=3
