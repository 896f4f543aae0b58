# The loading screen after a renovation: the bears move along the map's path to the new garden.
Loading : screen/loading
  + MovingWay oldGarden=@View/Old newGarden=@View/New movers=@View/Movers lands=(@View/Land0,@View/Land1,@View/Land2,@View/Land3,@View/Land4)
  View
    Hills inactive
    Cloud inactive
    Cloud2 inactive
    House inactive
    Title inactive
    Sky
      + Fill color=#86C565
    Lawn
      + Fill color=#86C565
    Land0 : renovation/land anchor=center pos=(0,1280) scale=(-1,1,1)
    Land1 : renovation/land anchor=center pos=(0,640)
    Land2 : renovation/land anchor=center pos=(0,0) scale=(-1,1,1)
    Land3 : renovation/land anchor=center pos=(0,-640)
    Land4 : renovation/land anchor=center pos=(0,-1280) scale=(-1,1,1)
    Old anchor=center pos=(250,560) size=(480,520)
      + Image sprite=renovation/hollowpatch keepAspect hitTarget=false
    New anchor=center pos=(250,-430) size=(520,560)
      + Image sprite=renovation/hollowpatch keepAspect hitTarget=false
    Movers anchor=center pos=(0,520) size=(10,10)
      Partner anchor=center pivot=(0.5,0) pos=(-70,20) size=(190,260)
        + RigImage look=juniper clip=carry hitTarget=false
        + UIAvatarIcon figure=@ own=Partner
        Crate anchor=center pos=(42,-6) size=(88,72)
          + Image sprite=props/crate hitTarget=false
      You anchor=center pivot=(0.5,0) pos=(50,-30) size=(190,260)
        + RigImage look=maple clip=carry hitTarget=false
        + UIAvatarIcon figure=@ own=You
        Crate anchor=center pos=(42,-6) size=(88,72)
          + Image sprite=renovation/suitcase hitTarget=false
  Foot
    Text inactive
    Version inactive
    Player inactive
    # The movers' position on the path shows the progress.
    Bar inactive
    Says anchor=top pos=(0,-6) size=(900,86)
      + Image sprite=ui/tag hitTarget=false
      + StackLayout align=Center padding=(40,16,40,22) fitWidth
      Text size=(800,48)
        + Label style=heading autoSize hitTarget=false
        + TermLabel term=Prestige/MoveText label=@:Label
        + FitText maxWidth=800
