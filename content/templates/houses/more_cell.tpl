# Leads to more pieces of this kind in the shop.
MoreCell size=(176,196)
  + Image sprite=ui/card color=#FFFFFFB0
  + UIHouseDecorGetMoreCell button=@:UIButton icon=@Icon text=@Text
  + UIButton pressScale=0.95
  + SelectableAudioTriggers
  Icon anchor=top pivot=(0.5,1) pos=(0,-22) size=(104,98)
    + Image color=#FFFFFF90 keepAspect hitTarget=false
    + TolAssetSpriteRenderer
  Plus anchor=top pivot=(0.5,0.5) pos=(48,-102) size=(58,58)
    + Image sprite=ui/plus hitTarget=false
  Text anchor=bottom pos=(0,10) size=(156,44)
    + Label style=small fontSize=24 wrap autoSize hitTarget=false
