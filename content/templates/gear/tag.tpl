Tag size=(170,52)
  + UIGearTag tagText=@Text
  + Image sprite=ui/tag hitTarget=false
  Text anchor=stretch margin=(14,2,14,8)
    + Label style=sign fontSize=26 autoSize hitTarget=false
