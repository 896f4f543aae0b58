# The path of a falling item. The code that drops it sets its ends.
Way
  + BezierCurve points=({}, {})
  + ItemDropCurve curve=@:BezierCurve
