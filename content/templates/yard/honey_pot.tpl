# Visitors leave honey here; a tap takes it home.
HoneyPot
  + SortingGroup
  + ItemBoxSingleView sortingGroups=(@:SortingGroup) selectableObj=@:SelectableObject valueText=@Amount/Text
  + BoxCollider size=(0.62,0.6) offset=(0,0.26)
  + SelectableObject
  Pot px=(0,-40) scale=0.72
    + SpriteRenderer sprite=hud/honey
  Amount rect pos=(0,0.42) size=(150,60) scale=0.00357143
    + Canvas mode=World sortingOrder=2
    Text anchor=stretch
      + Label style=gain fontSize=50 autoSize hitTarget=false
