# One of the looks: a click previews it in the yard, and the button buys it.
Look size=(430,520)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + DecorLootChoiceView previewButton=@:UIButton picture=@Picture previewMark=@Tried rewardsPool=@Rewards:UIObjectPool costButtonPool=@Costs:UIObjectPool
  + SelectableAudioTriggers
  Tried anchor=stretch inactive
    + Image sprite=ui/card color=#FFE7A6 hitTarget=false
  Picture anchor=stretch margin=(40,24,40,246)
    + Image keepAspect hitTarget=false
  Rewards anchor=bottom pivot=(0.5,0) pos=(0,162) size=(380,76)
    + StackLayout spacing=24 align=Center
    + UIObjectPool prefab=yard/look_reward activeTransform=@
  Costs anchor=bottom pivot=(0.5,0) pos=(0,22) size=(340,128)
    + StackLayout vertical align=Bottom
    + UIObjectPool prefab=yard/take activeTransform=@
