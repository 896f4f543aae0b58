using Tolvane.Merrowdale.Core;

namespace Merrowdale.Simulation;

/// <summary>Plays everything except the floors and reports what is new, for ./play --days.</summary>
public static class HomePlayerExt
{
    /// <summary>Actions that earn resources come before those that spend them.</summary>
    private static readonly Action<GameModes, Action<string>>[] deeds =
    [
        Presents.TakeChest, Presents.KeepStreak, Presents.TakeGift, SeasonGoer.Play, PetKeeper.Play, PetKeeper.ClimbTower,
        EventGoer.Race, EventGoer.FurnishForToday, EventGoer.Celebrate, SchoolGoer.Play, Presents.RaiseHearts, Decorator.BuildYard,
        Decorator.FulfilWishes, Dresser.BuyKeys, Dresser.OpenBoxes, Dresser.WearTheBest, Dresser.Invite,
    ];

    public static void Play(GameModes modes, Action<string> news)
    {
        foreach (Action<GameModes, Action<string>> deed in deeds)
            deed(modes, news);
    }

    internal static T Feature<T>(this GameModes modes) where T : AISubController => modes.gardenGameAI.GetAISubController<T>()!;

    /// <summary>Shortens an ID to a readable name: "StrawHat" for "StrawHatGearTemplate".</summary>
    internal static string Short(string templateId)
    {
        string name = templateId.Replace("Template", "");
        foreach (string kind in new[] { "Gear", "PetUnit", "Outfit", "House", "DecorSlot", "Garden", "Crop" })
            if (name.EndsWith(kind, StringComparison.Ordinal))
                return name[..^kind.Length];
        return name;
    }
}
