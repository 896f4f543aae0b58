# A sewing pattern in the list, on blue paper.
Cell : gear/cell
  + Image sprite=ui/card@wallsea
  + GearCell countPanel=@Count countText=@Count/Text
  Count anchor=top-left pivot=(0,1) pos=(10,-26) size=(62,62)
    + Image sprite=ui/round@teal hitTarget=false
    Text anchor=stretch margin=(6,4,6,8)
      + Label style=label autoSize hitTarget=false
