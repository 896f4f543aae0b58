# The layer on which rewards fly to their counters, over everything else.
Gain
  + LootGainSubView flyUpSender=@Icons vfxLootCollectPool=@Starts vfxLootReceivePool=@Ends flyingLootLabelPool=@Labels flyingLootLabelCanvas=@Labels
  Icons rect
    + Canvas sortingLayer=UI_Front sortingOrder=900
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/fly_icon initCount=10
    + LootFlyUpSender lootSpritePool=@:UIObjectPool
  Starts rect
    + Canvas sortingLayer=UI_Front sortingOrder=899
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/spark initCount=2
  Ends rect
    + Canvas sortingLayer=UI_Front sortingOrder=899
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/spark initCount=2
  Labels rect
    + Canvas sortingLayer=UI_Front sortingOrder=901
    + CanvasTolCamera cameraDepth=Depth20
    + UIObjectPool prefab=loot/fly_label
