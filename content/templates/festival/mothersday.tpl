# The festival room: a rug, a lamp, a banner, a plush and the cart.
House : houses/room
  Places
    Placement_FItem_MothersDayFestRug px=(500,826)
    Placement_FItem_MothersDayFestLamp px=(150,760)
    Placement_WItem_MothersDayFestBanner px=(200,130)
    Placement_FItem_MothersDayFestPlush px=(440,812)
    Placement_FItem_MothersDayFestCart px=(820,780)
