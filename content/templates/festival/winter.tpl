# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_WinterFestRug px=(500,826)
    Placement_FItem_WinterFestLamp px=(150,760)
    Placement_WItem_WinterFestBanner px=(200,130)
    Placement_FItem_WinterFestPlush px=(440,812)
    Placement_FItem_WinterFestCart px=(820,780)
