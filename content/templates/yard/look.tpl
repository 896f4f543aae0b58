# One look: a tap shows it in the yard, the button takes it.
Look size=(430,520)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + DecorLootChoiceView previewButton=@:UIButton picture=@Picture previewMark=@Tried rewardInfos=(@Rewards/Hearts,@Rewards/Gems) costButtons=(@Take:UICostButton)
  + SelectableAudioTriggers
  Tried anchor=stretch inactive
    + Image sprite=ui/card color=#FFE7A6 hitTarget=false
  Picture anchor=stretch margin=(40,24,40,246)
    + Image keepAspect hitTarget=false
  Rewards anchor=bottom pivot=(0.5,0) pos=(0,162) size=(380,76)
    + StackLayout spacing=24 align=Center
    Hearts : loot/panel_reward size=(150,76)
    Gems : loot/panel_reward size=(150,76)
  Take : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,22) size=(340,128)
    Text
      + TermLabel term=House/Choose
