# What was won flies over everything to its counter.
Gain
  + LootGainSubView flyUpSender=@Icons flyingLootLabelPool=@Labels flyingLootLabelCanvas=@Labels
  Icons rect
    + Canvas sortingLayer=UI_Front sortingOrder=900
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/fly_icon initCount=10
    + LootFlyUpSender lootSpritePool=@:UIObjectPool
  Labels rect
    + Canvas sortingLayer=UI_Front sortingOrder=901
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/fly_label
