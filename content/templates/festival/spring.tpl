# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_SpringFestRug px=(500,826)
    Placement_FItem_SpringFestLamp px=(150,760)
    Placement_WItem_SpringFestBanner px=(200,130)
    Placement_FItem_SpringFestPlush px=(440,812)
    Placement_FItem_SpringFestCart px=(820,780)
