# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_ValentineFestRug px=(500,826)
    Placement_FItem_ValentineFestLamp px=(150,760)
    Placement_WItem_ValentineFestBanner px=(200,130)
    Placement_FItem_ValentineFestPlush px=(440,812)
    Placement_FItem_ValentineFestCart px=(820,780)
