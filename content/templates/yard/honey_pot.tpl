# Holds the honey that visitors leave; a click collects it.
HoneyPot
  + SortingGroup
  + ItemBoxSingleView sortingGroups=(@:SortingGroup) selectableObj=@:SelectableObject UiItemBoxView=@Amount
  + BoxCollider size=(0.62,0.6) offset=(0,0.26)
  + SelectableObject
  Pot px=(0,-40) scale=0.72
    + SpriteRenderer sprite=hud/honey
    + Obstacle picture=@:SpriteRenderer depth=0.1
  Amount : garden/box_total pos=(0,0.42)
    + UIItemBoxView uiTotalValue=@Text button=@
