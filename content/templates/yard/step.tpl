# The price button over a place: a picture of what it builds, and the step.
Step size=(276,92)
  + Image sprite=ui/btn_green pixelScale=0.7
  + UIButton
  + ButtonInk
  + DecorSlotUpgradeButton button=@:UIButton uiCost=@Cost anchorThumbnail=@Picture starPool=@Stars anchorAlert=@Alert
  + SelectableAudioTriggers
  Picture anchor=left pos=(16,10) size=(88,84)
    + UIAnchor prefab=yard/thumbnail
  Cost anchor=stretch margin=(110,8,30,20)
    + UIResourceInfoList infos=(@Icon:UIResourceInfoIcon,@Count:UIResourceInfoCount)
    Icon anchor=left size=(48,48)
      + Image keepAspect hitTarget=false
      + UIResourceInfoIcon image=@:Image
    Count anchor=stretch margin=(50,0,2,0)
      + Label style=button fontSize=34 autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=None
  Stars anchor=bottom pivot=(0.5,0.5) pos=(0,4) size=(120,34)
    + StackLayout spacing=2 align=Center
    + UIObjectPool prefab=yard/step_star
  Alert anchor=top-right pos=(0,2) size=(44,44)
    + UIAnchor prefab=hud/badge
