# The planter of the gardens by the sea: an old rowing boat.
Planter : garden/planter
  + PlanterView picture=props/planter_boat
