# Tied up: the same thing on it sets it free.
Tied anchor=stretch margin=(4,4,4,4)
  + Image sprite=merge/string hitTarget=false
  + UIMergeItemAttachmentView tweenOnInit=ScaleBounceLong tweenOnDestroy=ScaleDownFast
