# Coins on Mama Bear's counter. A click makes her count them at once.
Till
  + ItemBoxMultiView colDelta=(0.12,0) stackDelta=(0,0.045) selectableObj=@:SelectableObject origin=@Coins fullSign=@Full UiItemBoxView=@Total itemPool=@:GameObjectPool
  + GameObjectPool prefab=garden/till_coin initCount=12
  + BoxCollider size=(0.9,0.7) offset=(0,0.2)
  + SelectableObject
  Coins pos=(-0.1,0)
  # On the front of the counter, where it covers no bear.
  Total : garden/box_total pos=(-0.25,-0.54)
    + Canvas sortingLayer=Default sortingOrder=13
    + UIItemBoxMultiView uiTotalValue=@Text button=@ overflowPool=@Waiting:UIObjectPool
    Text
      + Label fontSize=40
    # The coins of bears who wait because the till is full.
    Waiting rect anchor=right pivot=(0,0.5) size=(110,40)
      + StackLayout spacing=-16 align=Left
      + UIObjectPool prefab=garden/till_waiting
  Full inactive px=(0,-150)
    + SpriteRenderer sprite=props/sign_full sortingOrder=28
