# A soap bubble around an item.
Floating anchor=stretch margin=(2,2,2,2)
  + Image sprite=merge/soap hitTarget=false
  + UIMergeItemAttachmentView tweenOnInit=ScaleBounceLong tweenOnDestroy=ScaleUpFadeOut
