# An amount of a resource: picture and number, centred together.
Reward size=(220,80)
  + UIResourceInfoList infos=(@Icon:UIResourceInfoIcon,@Count:UIResourceInfoCount)
  + StackLayout spacing=10 align=Center
  Icon size=(72,72)
    + Image keepAspect hitTarget=false
    + UIResourceInfoIcon image=@:Image
  Count size=(20,72)
    + Label style=heading fontSize=42 hitTarget=false
    + FitText
    + UIResourceInfoCount text=@:Label colorChangeMode=None
