# An action on the selected item, and what it brings.
Deed size=(220,116)
  + Image sprite=ui/btn_green
  + UIButton
  + SelectableAudioTriggers
  Text anchor=stretch-top pivot=(0.5,1) margin=(20,10,20,-54)
    + Label style=button fontSize=32 autoSize hitTarget=false
  Price : merge/leaves anchor=bottom pivot=(0.5,0) pos=(16,22) size=(120,46)
    Icon size=(46,46)
    Count margin=(52,0,0,0)
      + Label style=label
