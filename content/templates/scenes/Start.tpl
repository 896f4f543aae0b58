# The application: its services, and the screen that all scenes share.
App tag=MetaManager
  + MetaManager view=@Screen tolSceneManager=@:TolSceneManager
  + TolSceneManager
  Screen
    + MetaView subViews=(@Cameras,@Overlays,@Popups,@Loading,@Wait,@Portraits,@Messages,@Loot,@BackKey,@Sound,@Stories,@Tooltips,@Guide)
    Cameras
      + ScreenCameras cameraDepth0=@Depth0 cameraDepth10=@Depth10 cameraDepth20=@Depth20
      Depth0
        + Camera drawsWorld=false depth=10
      Depth10
        + Camera drawsWorld=false depth=20
      Depth20
        + Camera drawsWorld=false depth=30
    Splash : screen/splash
    Overlays
      + OverlaySubView dimmerPrefab=screen/dimmer
    Popups
      + PopupDialogSubView dialogPrefab=screen/dialog destructiveDialogPrefab=screen/dialog_destructive
    Loading
      + LoadingScreenSubView defaultLoadingScreenPrefab=screen/loading
          loadingScreenPrefabs=({id=PRESTIGE-MOVE prefab=screen/loading_garden},{id=PRESTIGE-RENOVATE prefab=screen/loading_garden},{id=YARD-PRESTIGE-MOVE prefab=screen/loading_yard},{id=EVENT-GARDEN prefab=screen/loading_event})
    Wait
      + WaitScreenSubView waitScreenPrefab=screen/wait
    Portraits
      + RenderToUISubView renderStartPos=(-500,-500) renderSrcPool=@ renderTargetPrefab=ui/portrait
      + GameObjectPool prefab=ui/portrait_stage resetParentOnRelease=true
    Messages : screen/messages
    Loot : loot/fly_up
    BackKey
      + AndroidBackButtonSubView messageViewPrefab=screen/tap_again waitTime=2
    Sound tag=AudioController
      + AudioListener
      + AudioSubView defaultAudioListener=@
    Stories
      + StorySubView storyViewPrefab=story/view
    Tooltips
      + TooltipSubView tooltipViewPrefab=tooltip/view
    Guide
      + TutorialSubView tutorialViewPrefab=guide/view
      + SelectiveInputModule
