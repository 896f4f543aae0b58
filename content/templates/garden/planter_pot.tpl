# The planter of the gardens on the hill: a clay pot.
Planter : garden/planter
  + PlanterView picture=props/planter_pot
