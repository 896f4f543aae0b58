# Marks a generator that is empty for a while.
Resting anchor=bottom-right pivot=(1,0) pos=(-6,6) size=(56,56)
  + Image sprite=hud/clock hitTarget=false
  + UIMergeItemAttachmentView tweenOnInit=PositionShakeFast tweenOnDestroy=ScaleDownFast
