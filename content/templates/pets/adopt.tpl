# The player adopts a grown pet, and chooses the bear that it accompanies.
Adopt rect
  + Canvas
  + Raycaster
  + UIWidget
  + UIPetAdoptAndEquipDialog textTyper=@Panel/Text petInfo=@Panel/Meadow/Large/Figure:UIPetInfo vfxAdopted=@Panel/Meadow/Hearts screenButton=@Panel/Meadow adoptPanel=@Panel/Stay adoptButton=@Panel/Stay/Yes
      equipPanel=@Panel/Come equipButton=@Panel/Come/Yes notEquipButton=@Panel/Come/No chooseAvatarPanel=@Panel/Whom avatarInfo0=@Panel/Whom/You/Bear avatar0Button=@Panel/Whom/You petInfo0=@Panel/Whom/You/Now/Figure:UIPetInfo petInfo1=@Panel/Whom/Partner/Now/Figure:UIPetInfo avatarInfo1=@Panel/Whom/Partner/Bear avatar1Button=@Panel/Whom/Partner
  + PanelEntrance panel=@Panel
  + OverlayAudioTriggers
  Panel : ui/panel_garden size=(900,1160)
    Ribbon
      Title
        + TermLabel term=Pet/Title
    Meadow : pets/meadow anchor=top pivot=(0.5,1) pos=(0,-100)
      + Image hitTarget
      + UIButton pressScale=1
      Hearts anchor=stretch inactive
        A anchor=center pos=(-190,150) size=(70,70)
          + Image sprite=hud/heart keepAspect hitTarget=false
        B anchor=center pos=(150,190) size=(92,92)
          + Image sprite=hud/heart keepAspect hitTarget=false
        C anchor=center pos=(230,90) size=(60,60)
          + Image sprite=hud/heart keepAspect hitTarget=false
        D anchor=center pos=(-110,220) size=(54,54)
          + Image sprite=hud/heart keepAspect hitTarget=false
    Text anchor=top pivot=(0.5,1) pos=(0,-640) size=(760,110)
      + Label style=heading fontSize=40 wrap hitTarget=false
      + Typewriter delay=0.02
    Stay anchor=stretch-bottom pivot=(0.5,0) pos=(0,60) size=(0,300)
      Yes : ui/button pos=(0,0) size=(440,130)
        + TermLabel term=PetEvent/Adopt label=@Label/Text
    Come anchor=stretch-bottom pivot=(0.5,0) pos=(0,60) size=(0,300) inactive
      Yes : ui/button pos=(0,70) size=(480,120)
        + TermLabel term=PetEvent/ComeAlong label=@Label/Text
      No : ui/button_orange pos=(0,-70) size=(480,120)
        + TermLabel term=PetEvent/StayHome label=@Label/Text
    Whom anchor=stretch-bottom pivot=(0.5,0) pos=(0,50) size=(0,330) inactive
      You pos=(-200,0) size=(320,320)
        + Image sprite=ui/card
        + UIButton pressScale=0.95
        + SelectableAudioTriggers
        Bear anchor=stretch margin=(20,20,20,26)
          + RigImage look=you hitTarget=false
          + UIAvatarIcon figure=@
        Now anchor=bottom-right pivot=(1,0) pos=(-10,12) size=(130,120)
          + Image sprite=ui/card@sun pixelScale=0.6 hitTarget=false
          Figure anchor=bottom pivot=(0.5,0) pos=(0,24) size=(110,110) scale=(1.8,1.8,1)
            + RigImage look=bristle hitTarget=false
            + UIPetInfoIcon figure=@:RigImage
      Partner pos=(200,0) size=(320,320)
        + Image sprite=ui/card
        + UIButton pressScale=0.95
        + SelectableAudioTriggers
        Bear anchor=stretch margin=(20,20,20,26)
          + RigImage look=partner hitTarget=false
          + UIAvatarIcon figure=@
        Now anchor=bottom-right pivot=(1,0) pos=(-10,12) size=(130,120)
          + Image sprite=ui/card@sun pixelScale=0.6 hitTarget=false
          Figure anchor=bottom pivot=(0.5,0) pos=(0,24) size=(110,110) scale=(1.8,1.8,1)
            + RigImage look=bristle hitTarget=false
            + UIPetInfoIcon figure=@:RigImage
