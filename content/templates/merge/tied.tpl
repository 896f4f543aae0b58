# String around a locked item; merging the same item with it unlocks it.
Tied anchor=stretch margin=(4,4,4,4)
  + Image sprite=merge/string hitTarget=false
  + UIMergeItemAttachmentView tweenOnInit=ScaleBounceLong tweenOnDestroy=ScaleDownFast
