# Opens the furniture seller's shop while he is there.
Shop : hud/round_button size=(112,112)
  + Image sprite=ui/round@lilac
  + DecorShopGuestHudButton button=@:UIButton
  Icon size=(78,78)
    + Image sprite=houses/shop_easel@berry
