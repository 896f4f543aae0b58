# A button with its price below the words.
Cost size=(380,132)
  + Image sprite=ui/btn_green
  + UIButton
  + UICostButton button=@:UIButton buttonText=@Text costPanel=@Price costIcon=@Price/Icon costText=@Price/Count
  Text anchor=stretch-top pivot=(0.5,1) margin=(26,12,26,-58)
    + Label style=button fontSize=34 autoSize hitTarget=false
  Price anchor=bottom pivot=(0.5,0) pos=(0,24) size=(180,48)
    Icon anchor=left pos=(26,0) size=(46,46)
      + Image keepAspect hitTarget=false
    Count anchor=stretch margin=(78,0,0,0)
      + Label style=label fontSize=32 autoSize align=Left hitTarget=false
