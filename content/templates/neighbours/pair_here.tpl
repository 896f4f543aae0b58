# The pair in its own panel: without buttons, since the panel has them.
Pair : neighbours/pair
  + NeighborCell buttonFree=none buttonCost=none buttonAds=none infoButton=none
  + UIButton interactable=false
  Level anchor=right pivot=(1,0.5) pos=(-26,48)
  Gold anchor=right pivot=(1,0.5) pos=(-26,-16)
  Free inactive
  Cost inactive
  Tea inactive
