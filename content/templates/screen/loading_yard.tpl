# The loading screen for the next yard, with its cottage and its trees.
Loading : screen/loading
  View
    House
      + Image color=#FFFFFF00
      Maple inactive
      Clover inactive
      Tree anchor=bottom pivot=(0.5,0) pos=(-390,60) size=(420,520)
        + Image sprite=yard/tree hitTarget=false
      Cottage anchor=bottom pivot=(0.5,0) pos=(60,70) size=(560,572)
        + Image sprite=yard/cottage hitTarget=false
      Lamp anchor=bottom pivot=(0.5,0) pos=(430,50) size=(150,360)
        + Image sprite=yard/lamppost hitTarget=false
      Guest anchor=bottom pivot=(0.5,0) pos=(-190,0) size=(260,360)
        + RigImage look=maple clip=cheer hitTarget=false
        + UIAvatarIcon figure=@ own=You
      Host anchor=bottom pivot=(0.5,0) pos=(290,0) size=(260,360)
        + RigImage look=clover clip=idle flipX=true hitTarget=false
        + UIAvatarIcon figure=@ own=Partner
