# A piece that the host lends for the challenge.
Piece size=(124,124)
  + Image sprite=ui/card hitTarget=false
  + UIHouseDecorInfoList infoList=(@Icon)
  Icon : houses/piece margin=(12,12,12,12)
