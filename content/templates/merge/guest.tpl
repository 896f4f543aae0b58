# A guest at the counter, with the order and its reward.
Guest size=(340,290)
  + Image sprite=ui/card
  + CanvasGroup
  + UIMergeOrderCell button=@Serve locUnit=@Bear canvasGroup=@ itemPool=@Wants:UIObjectPool rewardPool=@Leaves:UIObjectPool dishPool=@Paws:UIObjectPool thanksPool=@Heart:UIObjectPool
  Bear anchor=left pivot=(0,0.5) pos=(0,34) size=(170,230)
    + RigImage hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Wants anchor=top-right pivot=(1,1) pos=(-12,-16) size=(184,190)
    + GridLayout cellSize=(88,88) spacing=(6,6) align=Center
    + UIObjectPool prefab=merge/want
  Leaves anchor=bottom-right pivot=(1,0) pos=(-6,16) size=(212,60)
    + StackLayout spacing=6 align=Center
    + UIObjectPool prefab=merge/leaves
  Serve : ui/button anchor=bottom pivot=(0.5,0) pos=(0,6) size=(320,88) inactive
    + TermLabel term=Merge/Serve label=@Label/Text
  # The served dish, and how the guest likes it.
  Paws pos=(-73,-26) size=(0,0)
    + UIObjectPool prefab=merge/dish
  Heart pos=(-8,60) size=(0,0)
    + UIObjectPool prefab=merge/thanks
