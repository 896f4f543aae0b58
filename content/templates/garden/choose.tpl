# A button with one of the prices for a choice.
Choose : ui/cost_button size=(262,124)
  + TermLabel term=Button/Choose label=@Text
