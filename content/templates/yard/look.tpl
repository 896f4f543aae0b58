# One look: a tap shows it in the yard, the button takes it.
Look size=(306,440)
  + Image sprite=ui/card
  + UIButton pressScale=0.97
  + DecorLootChoiceView previewButton=@:UIButton picture=@Picture previewMark=@Tried costButtons=(@Take:UICostButton)
  + SelectableAudioTriggers
  Tried anchor=stretch inactive
    + Image sprite=ui/card color=#FFE7A6 hitTarget=false
  Picture anchor=stretch margin=(26,24,26,136)
    + Image keepAspect hitTarget=false
  Take : ui/cost_button anchor=bottom pivot=(0.5,0) pos=(0,20) size=(260,104)
    Text
      + TermLabel term=House/Choose
