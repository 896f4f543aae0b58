using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>
/// The changes in a growing pet's look: first a new coat, later an accessory, a transport and an effect. The player chooses one of three
/// options, requests three others, or leaves the pet as it is.
/// </summary>
internal static class PetGrowth
{
    /// <summary>ID of the tea break that replaces the three options by others.</summary>
    internal const string Reroll = "PetChoice";

    internal const int LeaveAsItIs = -1;

    private const int Shown = 3, DearestShown = 1;

    /// <summary>
    /// For each change in the pet's look: the pet's level (counted from 0) at which it comes, what the player chooses, and what else the
    /// pet gets with it.
    /// </summary>
    internal static readonly (int Level, SpecType Kind, SpecType Brings)[] Steps =
    [
        (2, SpecType.PetEvoColor, SpecType.PetEvoNameChange), (5, SpecType.PetEvoAcc, SpecType.None),
        (8, SpecType.PetEvoTransport, SpecType.None), (12, SpecType.PetEvoVfx, SpecType.PetEvoPerma),
    ];

    internal static bool IsChoiceDue(BaseGame game) =>
        game.petEventManager is { eventPet: not null } state && state.petEvolveTimes < Steps.Length
            && state.petLvl >= Steps[state.petEvolveTimes].Level;

    internal static SpecType KindOfChoice(BaseGame game) => Steps[game.petEventManager.petEvolveTimes].Kind;

    /// <summary>
    /// Whether the pet's next change is more than a new look. If the pet has come again, it already got its title, and what else the change
    /// brings, in an earlier week.
    /// </summary>
    internal static bool BringsMore(BaseGame game) =>
        game.petEventManager is { eventPet: { } pet } state && state.petEvolveTimes < Steps.Length && pet.tier <= state.petEvolveTimes;

    /// <summary>
    /// Number of the player's fully grown pets. With each of them, later pets need more biscuits, but Granny also bakes more.
    /// </summary>
    internal static int GrownFriends(BaseGame game) => game.petManager.GetAllPets().Count(static p => p.tier >= Steps.Length);

    /// <summary>
    /// The three options for the next change in the pet's look. They are saved, so that they stay the same until the player takes one or
    /// requests others, even after a restart.
    /// </summary>
    internal static LootChoice[] Choices(GardenGame game) => game.petEventManager.petEvoChoices ??= Draw(game, []);

    internal static bool HasOthers(GardenGame game) => All(KindOfChoice(game)).Count() > Choices(game).Length;

    internal static void Exchange(GardenLogicContext context) => Payment.Pay(context, TeaBreak.Price(Reroll),
        AnalyticsSource.Pet_EvolveReroll, "", error =>
    {
        if (error == null)
            DrawOthers(context.Game);
        else
            Panel.Say(error);
    });

    private static void DrawOthers(GardenGame game)
    {
        PetEventManager state = game.petEventManager;
        if (!IsChoiceDue(game))
            return;
        state.petEvoChoices = Draw(game, [.. Choices(game).Select(static c => c.GetReward(0)!.dropType!)]);
        game.ModelEventPetLootChoiceRerolled.Invoke(
            EventDataPool.instance.GetModelEventPetLootChoiceRerolledData(state.eventPet!.templateId, SlotOf(KindOfChoice(game))));
    }

    /// <summary>Returns a copy of the pet to which the option has been applied.</summary>
    internal static Pet Preview(GardenGame game, int choice)
    {
        Pet pet = Pet.CreateClone(game.petEventManager.eventPet!);
        if (choice != LeaveAsItIs)
            Give(pet, KindOfChoice(game), Choices(game)[choice].GetReward(0)!.dropType!);
        else if (!PetLooks.HasCoat(pet))
            pet.opt = PetLooks.NoCoat;
        pet.tier = Math.Max(pet.tier, game.petEventManager.petEvolveTimes + 1);
        return pet;
    }

    /// <summary>
    /// Pays for an option and applies it. <paramref name="step"/> is the change that the player has decided about; if it is no longer the
    /// current one, does nothing.
    /// </summary>
    internal static void Buy(GardenLogicContext context, int step, int choice)
    {
        if (!IsChoiceDue(context.Game) || context.Game.petEventManager.petEvolveTimes != step)
            return;
        Payment.Pay(context, Choices(context.Game)[choice].GetCost(0), AnalyticsSource.Pet_EvolveStyle, "", error =>
        {
            if (error == null)
                Choose(context.Game, choice);
            else
                Panel.Say(error);
        });
    }

    /// <summary>Gives the pet the look that the player has chosen. The price, if any, is already paid.</summary>
    internal static void Choose(GardenGame game, int choice)
    {
        PetEventManager state = game.petEventManager;
        if (!IsChoiceDue(game))
            return;
        SpecType kind = KindOfChoice(game);
        Preview(game, choice).CopyTo(state.eventPet!);
        state.petEvolveTimes++;
        state.petEvoChoices = null;
        if (PetRaising.IsHome(game))
            PetRaising.ShowAtHome(game);
        game.ModelEventPetChoiceChanged.Invoke(EventDataPool.instance.GetModelEventPetChoiceChangedData(kind));
        // Remove the pet from the lounge, so that it is created again with its new look.
        if (game.GetUnit(game.GetUnitIdByTemplateId(state.eventPet!.templateId)) is { } unit)
            game.floorManager.GetFloor(unit.roomTemplateId!)?.UnitExitFloor(unit);
    }

    private static void Give(Pet pet, SpecType kind, string thing)
    {
        if (kind != SpecType.PetEvoColor)
            pet.SetPetOutfit(SlotOf(kind), thing);
        else
            pet.opt = int.Parse(thing, CultureInfo.InvariantCulture);
    }

    /// <summary>What the pet already has of this kind, if it has come again; otherwise null.</summary>
    private static string? Own(Pet pet, SpecType kind) => kind != SpecType.PetEvoColor
        ? pet.GetPetOutfitBySlot(SlotOf(kind), isUnlockedOnly: true)
        : PetLooks.HasCoat(pet) ? pet.opt.ToString(CultureInfo.InvariantCulture) : null;

    private static PetOutfitSlot SlotOf(SpecType kind) => kind switch
    {
        SpecType.PetEvoAcc => PetOutfitSlot.Accessory,
        SpecType.PetEvoTransport => PetOutfitSlot.Transport,
        SpecType.PetEvoVfx => PetOutfitSlot.VFX,
        _ => PetOutfitSlot.None,
    };

    /// <summary>
    /// Picks three options, at most one of them with a price. Options that were not shown before come first, and among these the ones that
    /// suit the pet. If the pet already has something of this kind, that is the last option, without a price.
    /// </summary>
    private static LootChoice[] Draw(GardenGame game, string[] seen)
    {
        SpecType kind = KindOfChoice(game);
        string? own = Own(game.petEventManager.eventPet!, kind);
        LootChoice[] all = [.. All(kind).Where(c => c.GetReward(0)!.dropType != own).OrderBy(c => seen.Contains(c.GetReward(0)!.dropType))
            .ThenByDescending(c => Suits(game.petEventManager.eventPet!, c.GetReward(0)!.dropType)).ThenBy(_ => GlobalRandom.Value)];
        LootChoice[] dear = [.. all.Where(static c => c.GetCostCount() > 0).Take(DearestShown)];
        LootChoice[] last = own == null ? [] : [new LootChoice(new LootChest(kind, IdleNum.one, own))];
        return [.. all.Where(static c => c.GetCostCount() == 0).Take(Shown - dear.Length - last.Length), .. dear, .. last];
    }

    private static bool Suits(Pet pet, string? thing) => thing != null && UnitTemplate.GetUnitById(pet.templateId) is PetUnitTemplate kind
        && (thing == kind.prefAccBasicOutfitId || thing == kind.prefAccPremOutfitId || thing == kind.prefTpOutfitId
            || thing == kind.prefVfxOutfitId);

    private static IEnumerable<LootChoice> All(SpecType kind) => kind == SpecType.PetEvoColor
        ? Enumerable.Range(0, PetLooks.Coats)
        .Select(coat => new LootChoice(new LootChest(kind, IdleNum.one, coat.ToString(CultureInfo.InvariantCulture))))
        : PetOutfitTemplate.GetBySlot(SlotOf(kind), isPremium: false).Concat(PetOutfitTemplate.GetBySlot(SlotOf(kind), isPremium: true))
            .Select(thing => new LootChoice(new LootChest(kind, IdleNum.one, thing.templateId), thing.cost));
}
