# A flash where a flying reward starts or lands.
Spark size=(150,150)
  + CanvasGroup
  + Image sprite=effects/spark keepAspect hitTarget=false
