# Three wishes to choose from.
Select anchor=stretch
  + UIHouseSelectView houseCategory=Request selectWidgets=(@One,@Two,@Three)
  Shade anchor=stretch margin=(-6000,0,-6000,0)
    + Fill color=#2E123899
    + ShadeOverRoom
  Title anchor=top pivot=(0.5,1) pos=(0,-158) size=(900,70)
    + Label style=title autoSize hitTarget=false text=""
    + TermLabel term=House/ChooseWish label=@:Label
  One : houses/wish anchor=top pivot=(0.5,1) pos=(0,-236)
  Two : houses/wish anchor=top pivot=(0.5,1) pos=(0,-738)
  Three : houses/wish anchor=top pivot=(0.5,1) pos=(0,-1240)
