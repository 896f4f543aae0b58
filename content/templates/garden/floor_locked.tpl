# A floor that is not open yet: a crate, a barrel, and a sign with its price, low enough for the quest above it.
Locked
  + FloorLockedPlate nameText=@Sign/Name/Text costText=@Sign/Button/Price/Cost button=@Sign/Button
  # Taps beside the sign open the floor, too. This area takes them because, unlike the floor's own, it counts as costly.
  Wall px=(540,280)
    + BoxCollider size=(3.857,2)
    + SelectableObject onClick=^FloorLockedPlate.OnButtonClick
  Crates px=(240,452) scale=0.9
    + SpriteRenderer sprite=props/crate sortingOrder=10
  Barrel px=(860,452) scale=0.9
    + SpriteRenderer sprite=props/barrel sortingOrder=10
  Sign rect px=(540,412) scale=0.00357143 size=(520,208)
    + Canvas mode=World sortingLayer=Foreground
    Name anchor=top pos=(0,-33) size=(420,66)
      + Image sprite=ui/tag hitTarget=false
      Text anchor=stretch margin=(18,4,18,8)
        + Label style=heading fontSize=34 autoSize hitTarget=false
    Button anchor=bottom pivot=(0.5,0) pos=(0,0) size=(400,112)
      + Image sprite=ui/btn_green
      + UIButton
      + ButtonInk
      Price anchor=stretch margin=(26,8,26,20)
        + StackLayout align=Center spacing=12
        Open size=(20,84)
          + Label style=button fontSize=38 autoSize hitTarget=false
          + TermLabel term=Button/Open label=@:Label
          + FitText maxWidth=170
        Coin size=(56,56)
          + Image sprite=hud/coin keepAspect hitTarget=false
        Cost size=(20,84)
          + Label style=button fontSize=40 autoSize hitTarget=false
          + FitText maxWidth=150
