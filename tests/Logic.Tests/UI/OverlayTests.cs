/*
 * Runs the real overlay, back key, camera and tooltip views in a small screen built from a
 * template, with ShownGame in place of the game's view. Tests create panels with Create or Open,
 * send input through InputState or call the handlers directly, and then advance FrameLoop by hand,
 * since nothing moves or fades without it. ShownGame records who hides the HUD, which lets the
 * tests see whether a closed panel has cleaned up after itself. The small panel classes at the end
 * provoke special cases, such as a panel that throws while it closes.
 */
using System.Numerics;
using Lantern;
using Tolvane;
using Tolvane.Merrowdale.AI;
using Tolvane.Merrowdale.Challenge;
using Tolvane.Merrowdale.Core;
using Tolvane.Merrowdale.Floors;
using Tolvane.Merrowdale.Model;
using Tolvane.Merrowdale.View;
using Tolvane.UI;
using CameraSubView = Tolvane.UI.CameraSubView;

namespace Merrowdale.Tests.UI;

/// <summary>Opening and closing panels: what they hide or block in the game, and that all of it comes back.</summary>
public sealed class OverlayTests : IDisposable
{
    /// <summary>
    /// The ways in which Leave can end a panel. FailsWhileClosing clicks the close button like
    /// CloseButton, but the test opens a FailingPanel for it.
    /// </summary>
    public enum Way { CloseButton, Escape, TapBeside, CloseAll, Destroyed, FailsWhileClosing }

    private readonly GameClock clock = new();
    private readonly OverlaySubView overlays;
    private readonly AndroidBackButtonSubView backKey;
    private readonly CameraSubView cameras;
    private readonly ShownGame view;
    private readonly GardenGame game = new();

    public OverlayTests()
    {
        GameContent.Open(GameContent.FindFolder());
        PlayedGame.OpenRules();
        // Create writes type names into a template, so the panels declared in this assembly have
        // to be known before the first one is parsed.
        ComponentTypes.Add(typeof(OverlayTests).Assembly);
        // An @ refers to another object of the same template by its name, so renaming an object
        // here means changing the reference, too.
        GameObject screen = GameObject.Instantiate(Templates.Parse("""
            Screen
              + MetaView subViews=(@Cameras,@Overlays,@BackKey,@Tooltips)
              Cameras
                + ScreenCameras cameraDepth0=@Depth0 cameraDepth10=@Depth10 cameraDepth20=@Depth20
                Depth0
                  + Camera depth=10
                Depth10
                  + Camera depth=20
                Depth20
                  + Camera depth=30
              Overlays
                + OverlaySubView dimmerPrefab=screen/dimmer
              BackKey
                + AndroidBackButtonSubView
              Tooltips
                + TooltipSubView tooltipViewPrefab=tooltip/view
            """));
        overlays = screen.GetComponentInChildren<OverlaySubView>()!;
        backKey = screen.GetComponentInChildren<AndroidBackButtonSubView>()!;
        cameras = screen.GetComponentInChildren<CameraSubView>()!;
        view = new GameObject("View").AddComponent<ShownGame>();
        // A panel only requests that the view be hidden or shown. This handler carries the request
        // out at once, so the tests can read IsViewDisplayed right after opening or closing.
        view.ViewEventViewDisplayChangeRequested += e => view.SetViewDisplay(e.requestId, e.isDisplay);
        FrameLoop.Run(1 / 60f);
        // Widgets learn through these two handlers that their panel opens or closes. Without them,
        // a full-screen panel would leave the view and the HUD as they are.
        overlays.onOpen += panel => UIOverlayWidget.ForEach(panel, w => w.OnOverlayOpen(game, view));
        overlays.onClose += panel => UIOverlayWidget.ForEach(panel, static w => w.OnOverlayClose());
    }

    public void Dispose()
    {
        Scenes.Clear();
        clock.Dispose();
    }

    [Theory]
    [InlineData(Way.CloseButton)]
    [InlineData(Way.Escape)]
    [InlineData(Way.TapBeside)]
    [InlineData(Way.CloseAll)]
    [InlineData(Way.Destroyed)]
    [InlineData(Way.FailsWhileClosing)]
    public void A_panel_restores_the_view_below_however_it_is_closed(Way way)
    {
        view.SetViewDisplay("start", true);
        // The lower panel has settings, so Create gives it plain widgets. The hidden view and the
        // single HUD entry checked below therefore come from the upper panel alone.
        UIOverlay below = Open<UIOverlay>("dimBackground=false"),
            top = way == Way.FailsWhileClosing ? Open<FailingPanel>() : Open<UIOverlay>();
        Assert.False(below.GraphicRaycaster!.Enabled);
        Assert.False(view.IsViewDisplayed);
        Assert.Single(view.HudHiders);
        Assert.True(cameras.cameraDepth0!.Blur && IsDimmed);

        Leave(top, way);
        FrameLoop.Run(1 / 60f);

        // What the panel hid or blocked is restored at once, while the panel still fades out.
        Assert.False(top.IsAlive() && top.IsOpen);
        // Closing all panels takes the lower one along. In every other case it must accept input
        // again and be the front panel.
        Assert.True(way == Way.CloseAll ? !below.IsAlive() : below.GraphicRaycaster.Enabled && overlays.IsFrontOverlay(below));
        Assert.True(view.IsViewDisplayed);
        Assert.Empty(view.HudHiders);
        Assert.False(cameras.cameraDepth0.Blur);
        // Twelve frames are 0.2 seconds, by which time the panel and the dimmer must have faded
        // out.
        for (int i = 0; i < 12; i++)
            FrameLoop.Run(1 / 60f);
        Assert.False(top.IsAlive() || IsDimmed);
    }

    [Fact]
    public void An_exception_in_a_listener_leaves_no_panel_open_when_all_are_closed_for_a_restart()
    {
        UIOverlay below = Open<UIOverlay>(), top = Open<UIOverlay>();
        // The listener throws for each panel that closes, so a loop that stopped at the first
        // exception would leave the other panel alive.
        overlays.onClose += static _ => throw new InvalidOperationException();
        overlays.CloseAllOverlays(includeCritical: true, isRestart: true);
        FrameLoop.Run(1 / 60f);
        Assert.False(below.IsAlive() || top.IsAlive());
    }

    [Fact]
    public void A_panel_that_is_kept_hides_the_game_only_while_it_is_open()
    {
        view.SetViewDisplay("start", true);
        UIOverlay panel = Create<UIOverlay>();
        panel.destroyOnClose = false;
        // The second round shows that the first one left nothing behind: ShownGame fails if the
        // same request hides the HUD twice without showing it in between.
        for (int i = 0; i < 2; i++)
        {
            overlays.Open(panel);
            Assert.False(view.IsViewDisplayed);
            panel.RequestClose();
            Assert.True(panel.IsAlive() && view.IsViewDisplayed);
            Assert.Empty(view.HudHiders);
        }
    }

    [Fact]
    public void Escape_closes_a_critical_panel_before_the_panel_below_it()
    {
        UIOverlay panel = Open<UIOverlay>(), urgent = Create<UIOverlay>();
        overlays.OpenCritical(urgent);
        backKey.OnBackButtonClick();
        Assert.True(panel.IsOpen && !urgent.IsOpen);
        backKey.OnBackButtonClick();
        Assert.False(panel.IsOpen);
    }

    /// <summary>
    /// While a panel is open, Escape clicks its close button, even if the message "press again to quit" is shown above it. The panel of
    /// this test closes only at the second click.
    /// </summary>
    [Fact]
    public void Escape_clicks_the_close_button_of_a_panel_even_below_the_quit_message()
    {
        backKey.messageViewPrefab = new TolAssetPrefab("screen/tap_again");
        // No panel is open yet, so this press brings up the quit message. The box opens
        // afterwards, and the next two presses have to reach it: the first empties it, the second
        // closes it.
        backKey.OnBackButtonClick();
        ClosedBox box = Open<ClosedBox>();
        backKey.OnBackButtonClick();
        Assert.True(box.IsOpen && box.IsEmptied);
        backKey.OnBackButtonClick();
        Assert.False(box.IsOpen);
    }

    [Fact]
    public void The_settings_buttons_lead_where_they_say()
    {
        LetRulesOpenPanels();
        UISettingsView settings = overlays.Create<UISettingsView>("settings/settings")!;
        settings.Initialize(game, new GameObject("Garden").AddComponent<GardenGameView>());
        overlays.Open(settings);
        // Clicks the button whose label has the given term and returns where it led: the term of
        // the system dialog if one was presented, otherwise the type of the only other open panel.
        // Single throws if the click opened nothing.
        string Behind(string word)
        {
            string told = "";
            // The presenter is static. It is replaced only during the click, so that the dialog's
            // text is caught here, and it is reset afterwards for the code that follows.
            SystemDialog.Presenter = dialog => told = dialog.Content.term!;
            List<TermLabel> labels = [];
            settings.GameObject.GetComponentsInChildren(labels);
            labels.First(label => label.term == word).GetComponentInParent<UIButton>()!.onClick.Invoke();
            SystemDialog.Presenter = null;
            return told != "" ? told : overlays.GetAllOpenedOverlays().Single(panel => panel != settings).GetType().Name;
        }

        Assert.Equal(["Settings/HelpText", "Settings/CreditsText", nameof(UILanguageSelectView)],
            [Behind("Settings/Help"), Behind("Settings/Credits"), Behind("Settings/Language")]);
    }

    [Fact]
    public void A_floors_panel_leads_to_the_choice_of_its_gardener_and_then_to_the_gardener()
    {
        GameModes modes = PlayedGame.Begin();
        GardenGame garden = modes.gardenGame;
        string floorId = garden.Template.cropFloorDefs[0].defId;
        garden.UnlockFloorOnly(floorId);
        // The floor starts with gardeners on offer but none chosen, so the button has to lead to
        // the choice first.
        garden.SetFloorStaffChoices(floorId, GardenerOffers.Draw(garden, floorId, []));
        LetRulesOpenPanels();
        FloorLevelUpView panel = overlays.Create<FloorLevelUpView>("garden/floor_panel")!;
        panel.Initialize(garden, new GameObject("Garden").AddComponent<GardenGameView>(), floorId);
        overlays.Open(panel);
        UIFloorLevelUpWidget floor = panel.levelUpWidget!;

        floor.gardenersButton!.onClick.Invoke();
        Assert.IsType<GardenerLootChoiceSelectView>(overlays.GetFrontOverlay());
        // Makes the choice through the rules instead of a click on the card. The choice panel must
        // then close by itself, and the same button now leads to the chosen gardener.
        modes.gardenGameAI.GetAISubController<FloorAISubController>()!.ChooseGardener(floorId, 0, 0, null);
        Assert.Equal((panel, "1 gardener"), (overlays.GetFrontOverlay(), floor.rateText!.Text));
        floor.gardenersButton.onClick.Invoke();
        Assert.IsType<GardenerCard>(overlays.GetFrontOverlay());
    }

    /// <summary>Closing this dialog counts as "no". If the callback of "yes" closes all panels, "no" must not be called as well.</summary>
    [Fact]
    public void A_dialog_calls_only_one_callback_even_if_that_callback_closes_it()
    {
        var given = new List<string>();
        UIOverlayDialog dialog = Open<UIOverlayDialog>("isRejectOnClose=true");
        dialog.Initialize(() =>
        {
            given.Add("yes");
            overlays.CloseAllOverlays(includeCritical: true);
        }, () => given.Add("no"));
        dialog.Accept();
        Assert.Equal(["yes"], given);

        // The counterpart: without an answer, closing does count as "no". The list still holds the
        // "yes" of the first dialog.
        dialog = Open<UIOverlayDialog>("isRejectOnClose=true");
        dialog.Initialize(() => given.Add("yes"), () => given.Add("no"));
        dialog.RequestClose();
        Assert.Equal(["yes", "no"], given);
    }

    [Fact]
    public void Neither_a_restart_nor_Escape_answers_a_choice()
    {
        var given = new List<string>();
        // Opens a dialog that would answer "no" when closed, then turns it into a choice with
        // MakeChoice. The list records the answers and the close event in the order in which they
        // come.
        UIOverlayDialog Ask()
        {
            UIOverlayDialog dialog = Open<UIOverlayDialog>("isRejectOnClose=true");
            dialog.Initialize(() => given.Add("yes"), () => given.Add("no"));
            dialog.onClose.AddListener(_ => given.Add("closed"));
            dialog.MakeChoice();
            return dialog;
        }

        UIOverlayDialog choice = Ask();
        backKey.OnBackButtonClick();
        Assert.True(choice.IsOpen);
        // A restart closes the choice but must report nothing, neither an answer nor the close
        // event. Only the explicit Reject below does, with the answer before the event.
        overlays.CloseAllOverlays(includeCritical: true, isRestart: true);
        Assert.False(choice.IsOpen);
        Assert.Empty(given);
        Ask().Reject();
        Assert.Equal(["no", "closed"], given);
    }

    [Fact]
    public void A_daily_box_that_is_open_when_the_day_changes_keeps_its_furniture()
    {
        // The date is set before the game begins, because the content of the box belongs to a day.
        clock.Now = new DateTimeOffset(2027, 3, 1, 9, 0, 0, TimeSpan.Zero);
        HouseGame houses = PlayedGame.Begin().houseGame;
        LetRulesOpenPanels();
        // The items are read before the clock moves on, so the test compares with what the player
        // saw in the open box.
        string[] inside = [.. DayBox.Items(houses).Select(static item => item.dropType!)];
        UIOverlay box = Open<UIChallengeGachaOpeningView>();
        clock.Now = clock.Now.AddDays(1);

        DayBox.Keep(houses);
        // Exactly one of each: the pieces must neither get lost nor be given twice. The box counts
        // as kept until its panel closes.
        Assert.All(inside, piece => Assert.Equal(1, houses.houseManager.GetHouseDecorOwnedCount(piece)));
        Assert.True(DayBox.IsKept(houses));
        box.RequestClose();
        Assert.False(DayBox.IsKept(houses));
    }

    [Fact]
    public void The_wait_screen_takes_every_tap_and_is_seen_only_after_a_while()
    {
        MetaManager root = new GameObject("Root").AddComponent<MetaManager>();
        // The manager only serves as the place where the wait screen finds the scene manager. Both
        // are switched off, and the test reports the start and end of loading itself.
        root.Enabled = false;
        root.tolSceneManager = root.GameObject.AddComponent<TolSceneManager>();
        root.tolSceneManager.Enabled = false;
        var screen = new GameObject("WaitScreen").AddComponent<WaitScreenSubView>();
        screen.waitScreenPrefab = new TolAssetPrefab("screen/wait");
        screen.SetWaitScreenDisplay(true);
        // The screen has two parts that change independently: Taps blocks the input at once, while
        // Look fades in later.
        GameObject wait = screen.Transform.Children[0].GameObject, taps = wait.Find("Taps")!;
        CanvasGroup look = wait.Find("Look")!.GetComponent<CanvasGroup>()!;
        Pass(0.5f);
        Assert.True(taps.IsActive && look.Alpha == 0);
        // The wait screen stays invisible behind the loading screen, which already shows that the player has to wait.
        root.tolSceneManager.LoadingStart("garden");
        Pass(2);
        Assert.True(taps.IsActive && look.Alpha == 0);
        root.tolSceneManager.LoadingEnd("garden");
        // Loading has ended, so the wait now becomes visible, within 0.9 seconds.
        Pass(0.9f);
        Assert.Equal(1, look.Alpha);

        // The next request follows at once: the wait screen stays visible instead of fading out and in.
        screen.SetWaitScreenDisplay(false);
        // The pause is short enough that Look has not faded out yet, although taps already pass
        // through.
        Pass(0.05f);
        Assert.False(taps.IsActive);
        screen.SetWaitScreenDisplay(true);
        Pass(0.3f);
        Assert.Equal(1, look.Alpha);

        screen.SetWaitScreenDisplay(false);
        Pass(0.5f);
        Assert.False(wait.IsActive);
        // Once the wait screen has faded out, the next short wait is invisible again, like the first one.
        screen.SetWaitScreenDisplay(true);
        Pass(0.5f);
        Assert.True(taps.IsActive && look.Alpha == 0);

        // Unlike the method of the same name in the class, this one doesn't call
        // InputState.BeginFrame, as the test posts no input.
        static void Pass(float sec)
        {
            for (; sec > 0; sec -= 0.02f)
                FrameLoop.Run(0.02f);
        }
    }

    /// <summary>On a touchpad a tap can begin and end within one frame.</summary>
    [Fact]
    public void A_quick_tap_on_another_target_moves_the_tooltip_there()
    {
        UITooltipView view = Open<UITooltipView>("genericTooltipPrefab=tooltip/tooltip");
        Transform first = new GameObject("First").Transform, second = new GameObject("Second").Transform;
        view.OpenTooltip(first, "One", "");
        FrameLoop.Run(0.1f);
        // Both events are posted before a single BeginFrame and so fall into the same frame. The
        // press would close the first tooltip, but it must not close the one that its own click
        // opens next.
        InputState.Post(new InputEvent(InputKind.Down, new Vector2(1, 1)));
        InputState.Post(new InputEvent(InputKind.Up, new Vector2(1, 1)));
        InputState.BeginFrame();
        UITooltip shown = view.OpenTooltip(second, "Two", "")!;
        FrameLoop.Run(0.1f);
        Assert.True(view.IsOpen && shown.IsOpen);

        // This press opens no other tooltip, so it closes the view.
        InputState.Post(new InputEvent(InputKind.Down, new Vector2(1, 1)));
        InputState.BeginFrame();
        FrameLoop.Run(0.1f);
        Assert.False(view.IsOpen);
    }

    /// <summary>
    /// A panel with a price that opens by itself ignores taps for 0.8 seconds, so that the player sees the price before paying it. If the
    /// player opened the panel with a tap, the next tap may pay sooner.
    /// </summary>
    [Theory]
    [InlineData(false, 0.1f, false)]
    [InlineData(false, 0.6f, false)]
    [InlineData(false, 0.9f, true)]
    [InlineData(true, 0.4f, true)]
    public void A_panel_that_opens_by_itself_ignores_early_taps_on_its_price(bool isCalled, float afterSec, bool isPaid)
    {
        // The middle lies on the sheet with the price, and a height of 5 lies outside it at the
        // edge of the window.
        Vector2 middle = new(Camera.ScreenSize.X / 2f, Camera.ScreenSize.Y / 2f), beside = middle with { Y = 5 };
        int paid = 0;
        UIOverlay below = Open<UIOverlay>(), shop = Create<UIOverlay>();
        GameObject sheet = GameObject.Instantiate(Templates.Parse("""
            Sheet size=(900,900)
              + Image
              + UIButton
              + UICostButton button=@:UIButton
            """), shop.Transform);
        shop.GameObject.AddComponent<PanelEntrance>().panel = sheet.Transform;
        sheet.GetComponent<UIButton>()!.onClick.AddListener(() => paid++);
        // In both cases the player taps beside the panel. Only if isCalled is true does that tap
        // open the shop; otherwise the test opens it right afterwards, as the rules would.
        below.GetComponent<OverlayTapToClose>()!.tapCatcher!.onClicked = isCalled ? () => overlays.Open(shop) : null;
        Pass(1);
        Tap(beside);
        if (!isCalled)
            overlays.Open(shop);
        // Tap adds up to three frames of 0.02 seconds. The case of 0.6 thus ends at about 0.66,
        // still within the 0.8 seconds, while 0.9 lies beyond them.
        Pass(afterSec);
        Tap(middle);
        Assert.Equal(isPaid ? 1 : 0, paid);
    }

    /// <summary>
    /// A tooltip may explain the button below it, so the press that closes the tooltip also counts there. Beside the panel it doesn't, or
    /// it would close the panel, too.
    /// </summary>
    [Fact]
    public void A_tooltip_takes_no_press_from_the_panel_below()
    {
        Vector2 beside = new(Camera.ScreenSize.X / 2f, 5);
        UIOverlay panel = Open<UIOverlay>();
        UITooltipView tooltips = overlays.Create<UITooltipView>("tooltip/view")!;
        overlays.Open(tooltips);
        UITooltip tooltip = tooltips.OpenTooltip(panel.Transform, "One", "")!;
        Pass(1);
        // Unlike an ordinary panel on top, a tooltip leaves the raycaster of the panel below
        // switched on.
        Assert.True(panel.GraphicRaycaster!.Enabled);
        // The first tap closes only the tooltip. After a second has passed, the same tap closes
        // the panel.
        Tap(beside);
        Assert.True(panel.IsOpen && !tooltip.IsOpen);
        Pass(1);
        Tap(beside);
        Assert.False(panel.IsOpen);
    }

    /// <summary>On a large upright screen, a tooltip that flashes more than three times a second could cause an epileptic fit.</summary>
    [Fact]
    public void A_tooltip_stays_visible_during_quick_taps_on_what_has_one()
    {
        TooltipSubView tooltips = overlays.MetaView!.GetSubView<TooltipSubView>()!;
        UIOverlay panel = Open<UIOverlay>();
        UITooltip? shown = null;
        // Creates a counter at each x and returns where it appears on the screen, as input events
        // need window positions. The spread runs the query at once, so both counters exist before
        // the first tap.
        Vector2[] places = [.. new[] { -300, 300 }.Select(x =>
        {
            GameObject counter = GameObject.Instantiate(Templates.Parse($"""
                Counter size=(200,100) pos=({x},0)
                  + Image
                  + UIButton
                  + {nameof(TestCounter)}
                """), panel.Transform);
            counter.GetComponent<UIButton>()!.onClick.AddListener(() => shown = tooltips.OpenTooltip(counter.Transform, "One", ""));
            return (Vector2)cameras.GetCamera(CameraDepthType.Depth0)!.WorldToScreen(counter.Transform.Position);
        })];
        Pass(1);
        Tap(places[0]);
        int hidden = 0;
        // The order covers a repeated tap on the same counter and changes in both directions.
        // Press and release last three frames each, so a tap takes 0.12 seconds, and each of the
        // 30 frames without an open tooltip is counted.
        foreach (int next in (ReadOnlySpan<int>)[0, 0, 1, 0, 1])
            foreach (InputKind kind in (ReadOnlySpan<InputKind>)[InputKind.Down, InputKind.Up])
            {
                InputState.Post(new InputEvent(kind, places[next]));
                for (int frame = 0; frame < 3; frame++)
                {
                    Pass(0.02f);
                    hidden += shown.IsAlive() && shown.IsOpen ? 0 : 1;
                }
            }
        Assert.Equal(0, hidden);

        // The press is dragged away, so that no click follows.
        InputState.Post(new InputEvent(InputKind.Down, places[0]));
        Pass(0.02f);
        Assert.True(shown!.IsOpen);
        // The release lands on the other counter, so no click reopens the tooltip. It may stay
        // open during the press but has to close now.
        InputState.Post(new InputEvent(InputKind.Up, places[1]));
        Pass(0.02f);
        Assert.False(shown.IsOpen);
    }

    /// <summary>
    /// Moves the pointer there before pressing, and gives each of the three events a frame of its
    /// own.
    /// </summary>
    private static void Tap(Vector2 place)
    {
        foreach (InputKind kind in (ReadOnlySpan<InputKind>)[InputKind.Move, InputKind.Down, InputKind.Up])
        {
            InputState.Post(new InputEvent(kind, place));
            Pass(0.02f);
        }
    }

    /// <summary>
    /// Advances input and animations together in steps of 0.02 seconds. A remainder gets a full
    /// step: 0.05 seconds become three frames.
    /// </summary>
    private static void Pass(float sec)
    {
        for (; sec > 0; sec -= 0.02f)
        {
            InputState.BeginFrame();
            FrameLoop.Run(0.02f);
        }
    }

    /// <summary>
    /// A panel that covers the window switches off the game's camera. Those that draw portraits into textures remain, and their size must
    /// not count for the panel above.
    /// </summary>
    [Fact]
    public void A_panel_fits_the_window_also_above_one_that_covers_it()
    {
        foreach (Camera camera in Camera.All)
            camera.DrawsWorld = false;
        // The portrait is 600 by 300, so a panel that took its size from this camera would not get
        // the reference size.
        new GameObject("Portrait").AddComponent<Camera>().Target = new RenderTarget("portrait", 600, 300);
        UIOverlay shop = Create<UIOverlay>();
        Assert.Equal(Canvas.ReferenceSize, ((RectTransform)shop.Transform).Size);

        // The window gets narrow while the panel enters. The animations to the old and to the new size end in the same frame.
        Vector2Int window = Camera.ScreenSize;
        // Swapping width and height makes the window narrow. It gets its old size back further
        // down, before any frame has run, so both changes reach the entrance animation together.
        Camera.ScreenSize = new Vector2Int(window.Y, window.X);
        shop.Canvas.Fit();
        Transform sheet = new GameObject("Sheet", isRect: true).Transform;
        sheet.SetParent(shop.Transform, keepWorldPosition: false);
        PanelEntrance entrance = shop.GameObject.AddComponent<PanelEntrance>();
        (entrance.Enabled, entrance.panel) = (false, sheet);
        // Plays the part of an animation that is already running on the panel when the entrance
        // starts, and that is stopped before the next frame.
        Tween earlier = Tween.Run(shop, 1, Ease.Linear, static _ => { });
        entrance.Enabled = true;
        earlier.Stop();
        Camera.ScreenSize = window;
        shop.Canvas.Fit();
        FrameLoop.Run(0.01f);
        for (int i = 0; i < 5; i++)
            FrameLoop.Run(0.1f);
        // Whatever the animations did on the way, the sheet must end at its full scale.
        Assert.Equal(1, sheet.LocalScale.X, 0.001f);
    }

    private bool IsDimmed => overlays.Transform.Children.Any(static c => c.Name == "Dimmer" && c.GameObject.IsActive);

    private void Leave(UIOverlay panel, Way way)
    {
        switch (way)
        {
            case Way.CloseButton or Way.FailsWhileClosing: panel.OnCloseButtonClick(); break;
            case Way.Escape:
                // The key takes the whole way through the input state and a frame, instead of a
                // direct call to the back key view.
                InputState.Post(new InputEvent(InputKind.Key, default, Key: Key.Escape));
                InputState.BeginFrame();
                FrameLoop.Run(1 / 60f);
                InputState.BeginFrame();
                break;
            case Way.CloseAll: overlays.CloseAllOverlays(includeCritical: false); break;
            case Way.Destroyed: GameObject.Destroy(panel.GameObject); break;
            case Way.TapBeside:
                // The first click comes right after opening and must be ignored. After 30 frames,
                // half a second, the same click closes the panel.
                OverlayTapCatcher beside = panel.GetComponent<OverlayTapToClose>()!.tapCatcher!;
                beside.OnPointerClick(null!);
                Assert.True(panel.IsOpen, "the tap that opened it must not close it");
                for (int i = 0; i < 30; i++)
                    FrameLoop.Run(1 / 60f);
                beside.OnPointerClick(null!);
                break;
        }
    }

    /// <summary>Makes the panels that the rules open appear among those of the test.</summary>
    private void LetRulesOpenPanels()
    {
        // The rules look for the screen in a MetaManager. This one is switched off and only points
        // to the MetaView of the test.
        MetaManager root = new GameObject("Root").AddComponent<MetaManager>();
        (root.Enabled, root.view) = (false, overlays.GetComponentInParent<MetaView>());
    }

    private T Open<T>(string settings = "") where T : UIOverlay
    {
        T panel = Create<T>(settings);
        overlays.Open(panel);
        return panel;
    }

    /// <summary>
    /// Builds a panel without opening it. Without settings it gets the widgets that cover the whole
    /// screen and hide the HUD; with any settings, plain widgets take their places. A test that
    /// passes settings, as with "dimBackground=false", therefore can't expect the game's view to be
    /// hidden.
    /// </summary>
    private T Create<T>(string settings = "") where T : UIOverlay => overlays.Create(Templates.Parse($"""
        Panel rect
          + Canvas
          + Raycaster
          + UIWidget
          + {typeof(T).Name} {settings}
          + OverlayTapToClose
          + {(settings == "" ? nameof(UIOverlayWidgetFullScreen) : nameof(UIOverlayWidget))}
          + {(settings == "" ? nameof(UIOverlayWidgetResourceViews) : nameof(UIOverlayWidget))}
        """).GetComponent<T>())!;
}

public sealed class ShownGame : BaseGameView
{
    /// <summary>
    /// The requests that currently hide the HUD. It is empty when every panel has taken its request
    /// back.
    /// </summary>
    internal HashSet<string> HudHiders { get; } = [];

    /// <summary>
    /// Add and Remove return false for a request that is already there or missing, so hiding twice
    /// or showing without hiding fails the test at once.
    /// </summary>
    public override void SetHeadsUpDisplay(string requestId, bool isDisplay, bool isInstant, bool isIncludeResources) =>
        Assert.True(isDisplay ? HudHiders.Remove(requestId) : HudHiders.Add(requestId));
}

public sealed class ClosedBox : UIOverlay
{
    internal bool IsEmptied { get; private set; }

    /// <summary>
    /// The flag is tested before it is set, so the first click only empties the box and the second
    /// one closes it.
    /// </summary>
    public override void OnCloseButtonClick()
    {
        if (IsEmptied)
            RequestClose();
        IsEmptied = true;
    }
}

public sealed class FailingPanel : UIOverlay
{
    /// <summary>
    /// Throws in the middle of closing, to show that the view, the HUD and the panel below are
    /// restored even then.
    /// </summary>
    public override void OnClose() => throw new InvalidOperationException("This panel fails whenever it closes.");
}

/// <summary>
/// Marks an object as having a tooltip. The template of the quick-tap test adds it by name, so that
/// a press there doesn't close the open tooltip.
/// </summary>
public sealed class TestCounter : Component, IHasTooltip;
