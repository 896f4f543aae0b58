# A dashed seam around the piece at hand.
Frame anchor=center size=(200,200)
  + Image sprite=houses/frame hitTarget=false
  + FollowObject
  + WorldSized margin=(34,34)
  + UIHouseDecorEditRect editRect=@ rectFollow=@
