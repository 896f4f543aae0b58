# A crop on felt, with its stars above.
Crop size=(260,260)
  + CropInfoIcon icon=@Picture
  + Image sprite=ui/round@linen hitTarget=false
  Picture anchor=center pos=(0,8) size=(190,190)
    + Image keepAspect hitTarget=false
