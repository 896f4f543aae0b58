# Buys the look in the preview above it.
Take : ui/cost_button size=(340,128)
  Text
    + TermLabel term=House/Choose
