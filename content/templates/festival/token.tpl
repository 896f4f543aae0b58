# A festival token that a bear left on a floor. The rules show which festival it belongs to.
Token scale=0.36
  + SpriteRenderer sprite=festival/winter sortingOrder=25
  + ItemView spriteRenderer=@:SpriteRenderer selectableObj=@:SelectableObject
  + BoxCollider size=(1,1)
  + SelectableObject
