# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_SchoolFestRug px=(500,826)
    Placement_FItem_SchoolFestLamp px=(150,760)
    Placement_WItem_SchoolFestBanner px=(200,130)
    Placement_FItem_SchoolFestPlush px=(440,812)
    Placement_FItem_SchoolFestCart px=(820,780)
