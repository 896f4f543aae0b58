# Prizes and great moments: gold, stars on the paper.
Panel : ui/panel
  + Image sprite=ui/panel@sun
  Paper
    + Image sprite=ui/paper_stars color=#F6BE4530
  Ribbon
    + Image sprite=ui/ribbon@berry
