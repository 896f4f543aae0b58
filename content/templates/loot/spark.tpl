# A flash where something takes off or arrives.
Spark size=(150,150)
  + CanvasGroup
  + Image sprite=effects/spark keepAspect hitTarget=false
