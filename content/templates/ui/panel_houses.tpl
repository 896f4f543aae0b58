# Houses, rooms and who lives there: lilac felt, hearts on the paper.
Panel : ui/panel
  + Image sprite=ui/panel@lilac
  Paper
    + Image sprite=ui/paper_hearts color=#A98AD024
  Ribbon
    + Image sprite=ui/ribbon@berry
