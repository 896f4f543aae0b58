# A text field.
Field size=(640,120)
  + TextField label=@Text caret=@Caret
  + Image sprite=ui/field
  Text anchor=stretch margin=(30,10,30,10)
    + Label style=heading autoSize hitTarget=false
  Caret size=(5,56)
    + Fill color=#5A2F45 hitTarget=false
