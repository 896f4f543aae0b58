# Some of a resource: picture and number.
Reward size=(220,80)
  + UIResourceInfoList infos=(@Icon:UIResourceInfoIcon,@Count:UIResourceInfoCount)
  Icon anchor=left pos=(4,0) size=(72,72)
    + Image keepAspect hitTarget=false
    + UIResourceInfoIcon image=@:Image
  Count anchor=stretch margin=(84,0,0,0)
    + Label style=heading fontSize=42 autoSize align=Left hitTarget=false
    + UIResourceInfoCount text=@:Label colorChangeMode=None
