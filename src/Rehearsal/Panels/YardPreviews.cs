/*
 * Offers three previews of the yard: as it stands, after Fill has bought decorations, and its
 * prestige ceremony. The first two switch the view to the yard through GoThere and open no panel,
 * while the third opens one on the yard game.
 */
using Tolvane.Merrowdale.Core;

namespace Tolvane.Merrowdale.View;

internal sealed class YardPreviews : FeaturePreviews
{
    internal override bool IsAtHome => true;

    internal override Preview[] All { get; } =
    [
        new("yard", GoThere) { IsPlace = true, HasNoPanel = true },
        new("yard full", GoThere) { Before = Fill, IsPlace = true, HasNoPanel = true },
        new("yard next", static (_, _) => Panel.Open<YardPrestigeCeremonyView>("yard/ceremony",
            panel => panel.Initialize(GameModes.instance!.yardGame, GameModes.instance.yardGameView!,
                PrestigeYardAISubControllerExt.Rewards))),
    ];

    private static void GoThere(GardenGame game, GardenGameView view) => GoTo(view, GameViewState.YardGame);

    /// <summary>Buys all decorations of the yard, each in its free variant.</summary>
    private static void Fill(GardenGame game)
    {
        YardGame yard = GameModes.instance!.yardGame!;
        DecorSlotAISubController places = GameModes.instance.yardGameAI.GetAISubController<DecorSlotAISubController>()!;
        // The honey comes first, because the purchases below draw on it.
        yard.ModifyResourceCount(SpecType.Honey, new IdleNum(100000), AnalyticsSource.Decor_Purchase, "");
        // A null result from PurchaseDecorUnlock counts as bought. The loop ends when no step is
        // offered or a purchase returns an error, so a refused step isn't tried forever.
        while (places.GetOrGenNextDecorUnlocks() is [var step, ..] && places.PurchaseDecorUnlock(step) == null)
            if (step.GetReward(0)!.dropType is { } place && places.GetSecondaryChoices(place) is [var look, ..])
                places.ChooseDecor(place, look, 0, static (_, _) => { });
    }
}
