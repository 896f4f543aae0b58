# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_FallFestRug px=(500,826)
    Placement_FItem_FallFestLamp px=(150,760)
    Placement_WItem_FallFestBanner px=(200,130)
    Placement_FItem_FallFestPlush px=(440,812)
    Placement_FItem_FallFestCart px=(820,780)
