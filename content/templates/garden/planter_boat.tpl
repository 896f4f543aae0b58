# By the sea crops grow in old rowing boats.
Planter : garden/planter
  + PlanterView picture=props/planter_boat
