# The price over a place.
Step size=(172,84)
  + Image sprite=ui/btn_green pixelScale=0.7
  + UIButton
  + DecorSlotUpgradeButton button=@:UIButton uiCost=@Cost
  + SelectableAudioTriggers
  Cost anchor=stretch margin=(16,6,16,18)
    + UIResourceInfoList infos=(@Icon:UIResourceInfoIcon,@Count:UIResourceInfoCount)
    Icon anchor=left pos=(28,0) size=(50,50)
      + Image keepAspect hitTarget=false
      + UIResourceInfoIcon image=@:Image
    Count anchor=stretch margin=(54,0,2,0)
      + Label style=button fontSize=34 autoSize hitTarget=false
      + UIResourceInfoCount text=@:Label colorChangeMode=None
