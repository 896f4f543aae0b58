# On the hill they grow in clay.
Planter : garden/planter
  + PlanterView picture=props/planter_pot
