# A tip on a floor.
Coin scale=0.42
  + SpriteRenderer sprite=hud/coin sortingOrder=25
  + ItemView spriteRenderer=@:SpriteRenderer selectableObj=@:SelectableObject
  + BoxCollider size=(0.9,0.9)
  + SelectableObject
