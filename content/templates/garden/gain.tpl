# The gold that Mama Bear has just counted, rising from her till.
Gain : loot/fly_label size=(300,70) scale=0.00357143
  + Canvas mode=World sortingLayer=Foreground sortingOrder=5
  + FlyingLootLabelView rise=0.55 sec=1.1
  Icon pos=(8,0) size=(54,54)
  Count margin=(70,0,0,0)
