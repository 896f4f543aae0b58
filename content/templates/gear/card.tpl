Card anchor=stretch
  + UIGearInfoList infoList=(@Info)
  + Image sprite=ui/card hitTarget=false
  Info : gear/piece
