# The pair in its own panel, which has the buttons.
Pair : neighbours/pair
  + NeighborCell buttonFree=none buttonCost=none buttonAds=none infoButton=none
  + UIButton interactable=false
  Free inactive
  Cost inactive
  Tea inactive
