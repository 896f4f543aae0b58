# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_EasterFestRug px=(500,826)
    Placement_FItem_EasterFestLamp px=(150,760)
    Placement_WItem_EasterFestBanner px=(200,130)
    Placement_FItem_EasterFestPlush px=(440,812)
    Placement_FItem_EasterFestCart px=(820,780)
