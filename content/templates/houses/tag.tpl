# A style on a badge of its colour.
Tag size=(150,52)
  + Image sprite=ui/card pixelScale=0.6
  + UIHouseDecorTag tagText=@Text backGraphics=(@:Image)
  Text anchor=stretch margin=(16,4,16,8)
    + Label style=label fontSize=26 autoSize hitTarget=false
