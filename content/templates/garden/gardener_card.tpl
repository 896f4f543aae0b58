# One of the gardeners to choose from.
Card size=(300,640)
  + Image sprite=ui/card
  + GardenerLootChoiceView costButtonPool=@Costs:UIObjectPool unitInfo=@:UIUnitInfoList
  + UIUnitInfoList infoList=(@Figure:UIUnitInfoIcon,@Name:UIUnitInfoName,@Perk:UIUnitInfoPerk,@Tag:UIUnitInfoTag)
  Tag anchor=top pos=(0,-14) size=(280,46)
    + Image sprite=ui/tag hitTarget=false
    + UIUnitInfoTag bgGraphic=@:Image tagText=@Text
    Text anchor=stretch margin=(10,2,10,6)
      + Label style=sign fontSize=25 autoSize hitTarget=false
  Figure anchor=top pivot=(0.5,1) pos=(0,-56) size=(250,250)
    + RigImage look=maple hitTarget=false
    + UIUnitInfoIcon figure=@:RigImage
  Name anchor=top pivot=(0.5,1) pos=(0,-312) size=(270,44)
    + Label style=heading fontSize=36 autoSize hitTarget=false
    + UIUnitInfoName nameText=@:Label
  Perk anchor=top pivot=(0.5,1) pos=(0,-358) size=(262,118)
    + Label style=body fontSize=24 wrap autoSize hitTarget=false
    + UIUnitInfoPerk text=@:Label
  Costs anchor=top pivot=(0.5,1) pos=(0,-496) size=(262,256)
    + StackLayout vertical spacing=8 align=Top
    + UIObjectPool prefab=garden/choose activeTransform=@
