# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : house/room
  Places
    Placement_FItem_ValentineFestRug px=(500,826)
    Placement_FItem_ValentineFestLamp px=(150,760)
    Placement_WItem_ValentineFestBanner px=(250,130)
    Placement_FItem_ValentineFestPlush px=(470,800)
    Placement_FItem_ValentineFestCart px=(820,780)
