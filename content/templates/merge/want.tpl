# One thing that a guest waits for; a tick when it is on the table.
Want size=(88,88)
  + UIMergeItemInfoItemView spriteRndr=@Icon selectedIcon=@Ready button=@:UIMergeItemInfoButton
  + Fill color=#00000000
  + UIButton
  + UIMergeItemInfoButton button=@:UIButton
  Icon anchor=stretch margin=(2,2,2,2)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Ready anchor=bottom-right pos=(-14,14) size=(42,42) inactive
    + Image sprite=ui/tick hitTarget=false
