# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_SummerFestRug px=(500,826)
    Placement_FItem_SummerFestLamp px=(150,760)
    Placement_WItem_SummerFestBanner px=(200,130)
    Placement_FItem_SummerFestPlush px=(440,812)
    Placement_FItem_SummerFestCart px=(820,780)
