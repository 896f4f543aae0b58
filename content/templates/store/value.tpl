# The discount compared to buying each item alone.
Value size=(112,56)
  + Image sprite=ui/btn_red pixelScale=0.45 hitTarget=false
  + StoreItemInfoValue valueText=@Text
  Text anchor=stretch margin=(10,2,10,8)
    + Label style=label fontSize=27 autoSize hitTarget=false
