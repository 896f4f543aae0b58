# A crate with one more gardener in it.
Crate scale=0.8
  + SpriteRenderer sprite=chest/closed sortingOrder=25
  + ItemView spriteRenderer=@:SpriteRenderer selectableObj=@:SelectableObject
  + BoxCollider size=(0.8,0.6) offset=(0,0.3)
  + SelectableObject
