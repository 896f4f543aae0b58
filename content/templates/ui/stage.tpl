# The stage for an event or a great moment: sky, hills and ground in a frame, up to five figures on it and a prop in the middle.
# Figures stand from left to right and appear with their look; sizes follow the stage's own.
#     Stage : ui/stage size=(860,400)
#       Prop
#         + Image sprite=festival/cart_spring
#       Two
#         + RigImage look=maple clip=cheer
#       Four
#         + RigImage look=hazel clip=cheer flipX
# Other places: "Hills" takes any backdrop (sky/hills, floor/view_sea), "Ground" is ui/stage_ground@ lawn, path, linen, pine, stone
# or water, "Sky" a colour. Back/... holds what stands behind the frame's edge, all else in front.
Stage size=(860,400)
  Back anchor=stretch margin=(14,14,14,14)
    Sky anchor=stretch
      + Fill color=#93D3EC hitTarget=false
    Cloud anchor=(0.16,0.8,0.16,0.8) size=(170,79)
      + Image sprite=sky/cloud hitTarget=false
      + Animator controller=drift_panel unscaledTime
      + AnimRandomCycleOffset
    Cloud2 anchor=(0.8,0.88,0.8,0.88) size=(120,56)
      + Image sprite=sky/cloud hitTarget=false
      + Animator controller=drift_panel unscaledTime
      + AnimRandomCycleOffset
    Hills anchor=(0,0.12,1,0.78)
      + Image sprite=sky/hills hitTarget=false
    Ground anchor=(0,0,1,0.3)
      + Image sprite=ui/stage_ground hitTarget=false
  Frame anchor=stretch
    + Image sprite=ui/stage_frame hitTarget=false
  Prop anchor=(0.3,0.13,0.7,0.8)
    + Image keepAspect hitTarget=false
  One anchor=(0.02,0.07,0.22,0.7)
    + RigImage hitTarget=false
  Five anchor=(0.78,0.07,0.98,0.7)
    + RigImage flipX hitTarget=false
  Two anchor=(0.2,0.07,0.4,0.7)
    + RigImage hitTarget=false
  Four anchor=(0.6,0.07,0.8,0.7)
    + RigImage flipX hitTarget=false
  Three anchor=(0.4,0.07,0.6,0.7)
    + RigImage hitTarget=false
