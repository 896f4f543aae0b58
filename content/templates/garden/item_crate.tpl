# A crate with one more gardener in it.
Crate scale=0.48
  + SpriteRenderer sprite=chest/closed sortingOrder=25
  + ItemView spriteRenderer=@:SpriteRenderer selectableObj=@:SelectableObject
  + BoxCollider size=(1.2,1) offset=(0,0.5)
  + SelectableObject
