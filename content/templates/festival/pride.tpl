# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_PrideFestRug px=(500,826)
    Placement_FItem_PrideFestLamp px=(150,760)
    Placement_WItem_PrideFestBanner px=(200,130)
    Placement_FItem_PrideFestPlush px=(440,812)
    Placement_FItem_PrideFestCart px=(820,780)
