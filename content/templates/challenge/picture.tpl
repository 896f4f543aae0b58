# A room in a frame.
Picture size=(860,716)
  + UIHouseRender anchorRender=@:RenderToUITargetAnchor
  + RenderToUITargetAnchor anchor=@:UIAnchor settings={renderCameraSize=1.607 anchorPos=(-1.92857,1.607)} overrideRenderTex=(900,750)
  + UIAnchor
  Frame anchor=stretch margin=(-18,-18,-18,-18)
    + Image sprite=ui/stage_frame hitTarget=false
