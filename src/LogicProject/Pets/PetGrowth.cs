using System.Globalization;
using Lantern;
using Tolvane.Merrowdale.View;

namespace Tolvane.Merrowdale.Pets;

/// <summary>
/// The changes of a growing pet: a new coat first, later an accessory, a transport and an effect. The player chooses one of three, draws
/// others, or leaves the pet as it is.
/// </summary>
internal static class PetGrowth
{
    /// <summary>The tea break that brings three other choices.</summary>
    internal const string Reroll = "PetChoice";

    internal const int LeaveAsItIs = -1;

    private const int Shown = 3, DearestShown = 1;

    /// <summary>At which size each change comes, what the player can choose, and what the pet gets with it.</summary>
    internal static readonly (int Level, SpecType Kind, SpecType Brings)[] Steps =
    [
        (2, SpecType.PetEvoColor, SpecType.PetEvoNameChange), (5, SpecType.PetEvoAcc, SpecType.None),
        (8, SpecType.PetEvoTransport, SpecType.None), (12, SpecType.PetEvoVfx, SpecType.PetEvoPerma),
    ];

    internal static bool IsChoiceDue(BaseGame game) =>
        game.petEventManager is { eventPet: not null } state && state.petEvolveTimes < Steps.Length
            && state.petLvl >= Steps[state.petEvolveTimes].Level;

    internal static SpecType KindOfChoice(BaseGame game) => Steps[game.petEventManager.petEvolveTimes].Kind;

    /// <summary>Number of fully grown pets. With each one, later pets get and need more biscuits.</summary>
    internal static int GrownFriends(BaseGame game) => game.petManager.GetAllPets().Count(static p => p.tier >= Steps.Length);

    /// <summary>Saved, so that the three choices stay the same until the player takes one or draws others, also after a restart.</summary>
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

    /// <summary>A copy of the pet with that choice applied.</summary>
    internal static Pet Preview(GardenGame game, int choice)
    {
        Pet pet = Pet.CreateClone(game.petEventManager.eventPet!);
        Give(pet, KindOfChoice(game), choice == LeaveAsItIs ? null : Choices(game)[choice].GetReward(0)!.dropType);
        pet.tier = game.petEventManager.petEvolveTimes + 1;
        return pet;
    }

    /// <summary>Pays for a choice and applies it, if this change is still undecided.</summary>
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

    /// <summary>Applies a choice that is paid for or free.</summary>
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
        // Remove the pet from the lounge: it is created again there with its new look.
        if (game.GetUnit(game.GetUnitIdByTemplateId(state.eventPet!.templateId)) is { } unit)
            game.floorManager.GetFloor(unit.roomTemplateId!)?.UnitExitFloor(unit);
    }

    private static void Give(Pet pet, SpecType kind, string? thing)
    {
        if (kind != SpecType.PetEvoColor)
            pet.SetPetOutfit(SlotOf(kind), thing);
        else
            pet.opt = thing == null ? PetLooks.NoCoat : int.Parse(thing, CultureInfo.InvariantCulture);
    }

    private static PetOutfitSlot SlotOf(SpecType kind) => kind switch
    {
        SpecType.PetEvoAcc => PetOutfitSlot.Accessory,
        SpecType.PetEvoTransport => PetOutfitSlot.Transport,
        SpecType.PetEvoVfx => PetOutfitSlot.VFX,
        _ => PetOutfitSlot.None,
    };

    /// <summary>
    /// Draws three choices, at most one of them with a price. Those not shown before come first, and among them those that suit the pet.
    /// </summary>
    private static LootChoice[] Draw(GardenGame game, string[] seen)
    {
        LootChoice[] all = [.. All(KindOfChoice(game)).OrderBy(c => seen.Contains(c.GetReward(0)!.dropType))
            .ThenByDescending(c => Suits(game.petEventManager.eventPet!, c.GetReward(0)!.dropType)).ThenBy(_ => GlobalRandom.Value)];
        LootChoice[] dear = [.. all.Where(static c => c.GetCostCount() > 0).Take(DearestShown)];
        return [.. all.Where(static c => c.GetCostCount() == 0).Take(Shown - dear.Length), .. dear];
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
