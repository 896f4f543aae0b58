# The way of something that falls; whoever throws it sets its ends.
Way
  + BezierCurve points=({}, {})
  + ItemDropCurve curve=@:BezierCurve
