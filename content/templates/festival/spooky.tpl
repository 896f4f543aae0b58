# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_SpookyFestRug px=(500,826)
    Placement_FItem_SpookyFestLamp px=(150,760)
    Placement_WItem_SpookyFestBanner px=(200,130)
    Placement_FItem_SpookyFestPlush px=(440,812)
    Placement_FItem_SpookyFestCart px=(820,780)
