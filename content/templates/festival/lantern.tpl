# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_LanternFestRug px=(500,826)
    Placement_FItem_LanternFestLamp px=(150,760)
    Placement_WItem_LanternFestBanner px=(200,130)
    Placement_FItem_LanternFestPlush px=(440,812)
    Placement_FItem_LanternFestCart px=(820,780)
