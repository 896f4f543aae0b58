# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_NewYearFestRug px=(500,826)
    Placement_FItem_NewYearFestLamp px=(150,760)
    Placement_WItem_NewYearFestBanner px=(200,130)
    Placement_FItem_NewYearFestPlush px=(440,812)
    Placement_FItem_NewYearFestCart px=(820,780)
