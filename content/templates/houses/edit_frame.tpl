# A dashed frame around the selected piece.
Frame anchor=center size=(200,200)
  + Image sprite=houses/frame hitTarget=false
  + FollowObject
  + WorldSized margin=(34,34)
  + UIHouseDecorEditRect editRect=@ rectFollow=@
