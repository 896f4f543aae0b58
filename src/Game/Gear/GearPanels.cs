/*
 * Runs the panels for looking at gear, levelling it up and crafting a blueprint, and the button
 * that leads to gear. The panels follow one pattern: Initialize stores the subject, calls Bind and
 * then passes the panel to a hook, and Unloading unloads the child widgets. The subject is stored
 * first so that the hook finds it in place.
 */
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>One piece, or kind, of gear: who may wear it, and the way to its next level.</summary>
public class GearInfoView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public GameObject? buttonsPanel;
    public UIButton? upgradeButton, equipYouButton, equipPartnerButton, removeGearButton;
    public UIAvatarIcon? avatarIconYou, avatarIconPartner, avatarIconRemove;
    public TolAssetPrefab levelUpViewPrefab = new();

    public string? GearTemplateId { get; private set; }

    public long GearInstanceId { get; private set; }

    /// <summary>
    /// A kind has instance ID 0, since owned pieces count from 1.
    /// </summary>
    public void Initialize(GardenGame game, GardenGameView gameView, string gearTemplateId) => Initialize(game, gameView, gearTemplateId, 0);

    /// <summary>
    /// GetGear does not find blueprints, so the template ID is null for a blueprint's ID or for a
    /// piece no longer owned; the hook still runs then.
    /// </summary>
    public void Initialize(GardenGame game, GardenGameView gameView, long gearInstanceId) => Initialize(game, gameView, game.gearManager.GetGear(gearInstanceId)?.templateId, gearInstanceId);

    public void Initialize(GardenGame game, GardenGameView gameView, string? gearTemplateId, long gearInstanceId)
    {
        (GearTemplateId, GearInstanceId) = (gearTemplateId, gearInstanceId);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, gearTemplateId, gearInstanceId);
    }

    protected override void Unloading()
    {
        gearInfo?.Unload();
        avatarIconYou?.Unload();
        avatarIconPartner?.Unload();
        avatarIconRemove?.Unload();
    }
}

/// <summary>Gear learns from other gear: choose what to give, see what comes of it.</summary>
public class GearLevelUpView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public UIFillBarMulti? xpBar;
    public Label? levelText, primaryPerkText, selectDescText;
    public UIButton? levelUpButton;
    public GearSelectScroller? gearScroller;

    public GearTemplate? GearTemplate { get; private set; }

    public Gear? Gear { get; private set; }

    public int ResultGearLvl { get; set; }

    public IdleNum ResultXp { get; set; }

    public int DisplayGearLvl { get; set; }

    public IdleNum DisplayXp { get; set; }

    public Routine? XpChangeCoroutine { get; set; }

    public void Initialize(GardenGame game, GardenGameView gameView, long gid)
    {
        Gear = game.gearManager.GetGear(gid);
        GearTemplate = GearTemplate.GetById(Gear?.templateId);
        Bind(game, gameView);
        if (gearScroller != null)
        {
            // Taken off before it is put on, so that two Initialize calls in a row don't make
            // OnGearSelectChanged run twice for one change.
            gearScroller.onGearSelectChanged -= OnGearSelectChanged;
            gearScroller.onGearSelectChanged += OnGearSelectChanged;
        }
        this.Hook().Call(game, gameView, this, gid);
    }

    protected override void Unloading()
    {
        gearScroller?.onGearSelectChanged -= OnGearSelectChanged;
        gearScroller?.Unload();
        gearInfo?.Unload();
        // Stopped while the reference is still there, as the next statement drops it.
        StopRoutine(XpChangeCoroutine);
        (XpChangeCoroutine, GearTemplate, Gear) = (null, null, null);
    }

    private void OnGearSelectChanged() => this.Hook().Call(Game, GameView, this);
}

/// <summary>A blueprint and what it takes.</summary>
public class BlueprintCraftView : GamePanel<GardenGame, GardenGameView>
{
    public UIGearInfo? gearInfo;
    public UIObjectPool? recipeViewPool;
    public GameObject? buttonPanel;
    public UIButton? craftButton;

    public string? GearTemplateId { get; private set; }

    public long GearInstanceId { get; private set; }

    /// <summary>The pieces that would go into it.</summary>
    public List<long> FeederGids { get; } = [];

    /// <summary>
    /// GetEquipment finds gear as well as blueprints, so the template ID is known for either; an ID
    /// that is not owned gives null. The value of isShowButton is not stored and only goes to the
    /// hook.
    /// </summary>
    public void Initialize(GardenGame game, GardenGameView gameView, long gid, bool isShowButton)
    {
        (GearInstanceId, GearTemplateId) = (gid, game.gearManager.GetEquipment(gid)?.templateId);
        Bind(game, gameView);
        this.Hook().Call(game, gameView, this, GearTemplateId, gid, isShowButton);
    }

    protected override void Unloading()
    {
        gearInfo?.Unload();
        recipeViewPool?.ReleaseAll();
        // The list lives as long as the panel and is emptied, not replaced, so that IDs chosen for
        // one blueprint are not left over for the next.
        FeederGids.Clear();
    }
}

/// <summary>The way to the gear, with a sign when a blueprint can be made.</summary>
public class GearHudButton : HeadsUpDisplayButton
{
    public UIAnchor? anchorAlert;

    public override void OnInitialize() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnButtonClick() => this.Hook().Call(GardenGame, GardenGameView, this);

    public override void OnUnload() => anchorAlert?.Unload();
}
