# A biscuit of the pile.
Food size=(64,64)
  + ItemStackObject animator=@
  + Animator controller=pet_food
  + AudioTrigger
  Body anchor=center size=(64,64)
    + Image sprite=items/biscuit hitTarget=false
