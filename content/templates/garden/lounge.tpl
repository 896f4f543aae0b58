# The foot of the house: Mama Bear's till, seats for guests, the sofa and the yard door.
Lounge
  + FloorView selectableObj=@Tap locTop=@Top locBot=@Bottom subView=@:LoungeSubFloorView placementPoints=(@Places/MamaBear,@Places/Till,@Places/Exit,@Places/Seats,@Places/Rest,@Places/Avatars)
  + LoungeSubFloorView
  Top px=(1080,0)
  Bottom px=(0,560)
  Wall
    + SpriteRenderer sprite=scenes/lounge_back sortingLayer=Background
  Night px=(852,110) inactive
    + SpriteRenderer sprite=floor/night_door sortingLayer=Background sortingOrder=1
  Valance
    + SpriteRenderer sprite=floor/valance@teal sortingLayer=Background sortingOrder=6
  Board px=(250,52) scale=0.86
    + SpriteRenderer sprite=props/board sortingLayer=Background sortingOrder=1
  Picture px=(500,142) scale=0.74
    + SpriteRenderer sprite=room/picture sortingLayer=Background sortingOrder=1
  Picture2 px=(650,132) scale=0.6
    + SpriteRenderer sprite=room/picture@pine flipX=true sortingLayer=Background sortingOrder=1
  Lantern px=(384,40) scale=0.9
    + SpriteRenderer sprite=props/lantern sortingLayer=Background sortingOrder=4
    + Animator controller=sway
    + AnimRandomCycleOffset
    Night inactive px=(0,118) scale=2
      + SpriteRenderer sprite=effects/glow sortingLayer=Background sortingOrder=3
  Lantern2 px=(740,40) scale=0.9
    + SpriteRenderer sprite=props/lantern sortingLayer=Background sortingOrder=4
    + Animator controller=sway
    + AnimRandomCycleOffset
    Night inactive px=(0,118) scale=2
      + SpriteRenderer sprite=effects/glow sortingLayer=Background sortingOrder=3
  Sofa px=(540,446) scale=0.86
    + SpriteRenderer sprite=room/sofa@lilac sortingOrder=1
  Plant px=(768,448) scale=0.78
    + SpriteRenderer sprite=props/potplant sortingOrder=1
    + Animator controller=sway
    + AnimRandomCycleOffset
  Counter px=(236,508) scale=0.84
    + SpriteRenderer sprite=props/counter sortingOrder=12
  # Where bears and guests stand and wait.
  Places
    MamaBear px=(246,505)
      + PlacementPt
    Till px=(120,505)
      + PlacementPt
    Exit px=(925,505)
      + PlacementPt
    # Guests and visitors, so far apart that each can be seen whole.
    Seats
      + PlacementSet setPlacements=(@Seat1,@Seat2,@Seat3,@Seat4)
      Seat1 px=(410,448)
        + PlacementSeat
      Seat2 px=(521,448)
        + PlacementSeat
      Seat3 px=(632,448)
        + PlacementSeat
      Seat4 px=(743,448)
        + PlacementSeat
    Rest
      + PlacementSet setPlacements=(@Rest1,@Rest2)
      Rest1 px=(390,505)
        + PlacementPt
      Rest2 px=(470,505)
        + PlacementPt
    Avatars
      + PlacementSet setPlacements=(@Avatar1,@Avatar2)
      Avatar1 px=(866,505)
        + PlacementPt
      Avatar2 px=(982,505)
        + PlacementPt
  Tap px=(540,280)
    + BoxCollider size=(3.857,2)
    + SelectableObject
  YardDoor : yard/door px=(940,118)
