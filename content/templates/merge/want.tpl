# An item of an order; a tick when it is on the board.
Want size=(88,88)
  + UIMergeItemInfoItemView spriteRndr=@Icon selectedIcon=@Ready button=@:UIMergeItemInfoButton
  + Fill color=#00000000
  + UIButton
  + UIMergeItemInfoButton button=@:UIButton
  Icon anchor=stretch margin=(2,2,2,2)
    + Image keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Ready : ui/done anchor=bottom-right pivot=(0.5,0.5) pos=(-16,18) size=(46,46) inactive
