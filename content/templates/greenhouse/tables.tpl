# The positions of the tables, in the order in which they are bought. Guests sit behind them, and the waiter stands beside them.
Tables
  + RoomTables
  + PlacementSet setPlacements=(@1,@2,@3,@4,@Visitor)
  1 px=(450,484)
    + PlacementTableSingle guestPt=@Seat servePt=@Serve
    Seat px=(0,-36)
      + PlacementSeat
    Serve px=(-72,21)
      + PlacementPt
  2 px=(598,484)
    + PlacementTableSingle guestPt=@Seat servePt=@Serve
    Seat px=(0,-36)
      + PlacementSeat
    Serve px=(-72,21)
      + PlacementPt
  3 px=(746,484)
    + PlacementTableSingle guestPt=@Seat servePt=@Serve
    Seat px=(0,-36)
      + PlacementSeat
    Serve px=(-72,21)
      + PlacementPt
  4 px=(894,484)
    + PlacementTableSingle guestPt=@Seat servePt=@Serve
    Seat px=(0,-36)
      + PlacementSeat
    Serve px=(-72,21)
      + PlacementPt
  Visitor px=(1000,505)
    + PlacementPt
