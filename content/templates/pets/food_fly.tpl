# A biscuit that flies to the pet.
Fly size=(64,64)
  + ItemStackFlyUp curve=@ curveFollow=@Food
  + BezierCurve
  + Animator controller=pet_food_fly
  Food anchor=center size=(64,64)
    + Image sprite=items/biscuit hitTarget=false
    + BezierCurveFollow curve=^ isByPercent
