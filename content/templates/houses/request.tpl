# Wishes: the player first chooses one, and then adds piece by piece.
Request anchor=stretch
  + UIHouseRequestView houseCategory=Request anchorHouseSelectView=@Select anchorDecorSelectView=@Decor noContentPanel=@Empty
  Empty anchor=top pos=(0,-900) size=(800,80) inactive
    + Label style=heading hitTarget=false text=""
    + TermLabel term=House/Empty label=@:Label
  Select anchor=stretch
    + UIAnchor prefab=houses/select
  Decor anchor=stretch
    + UIAnchor prefab=houses/decor_select
