using Lantern;
using Merrowdale.Checks;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>
/// Checks all templates, animations, texts and tables, and reports errors with file and line. Then reports code and content that is unused
/// or has no effect.
/// </summary>
internal static class CheckMode
{
    internal static int Run()
    {
        GameContent.OpenRules(Assets.Folder);
        List<TemplateException> faults =
        [
            .. Templates.CheckAll(), .. AnimatorController.CheckAll(GameContent.AnimationFolder), .. TextCheck.Run(),
            .. DataTextCheck.Run(), .. SoundCheck.Run(), .. TableCheck.Run()
        ];
        faults.ForEach(f => Console.Error.WriteLine(f.Message));
        Console.WriteLine($"{faults.Count} faults in templates, animations, texts, sounds and tables");
        var places = new SourcePlaces(TextCheck.FindSources());
        List<(string Place, string What)> hollow =
        [
            .. NoEffectCheck.Run(LogicModule.Current!, places), .. UnsubscribedEventCheck.Run(LogicModule.Current!.Assembly, places),
            .. UnusedCheck.Run(places), .. LineCheck.Run()
        ];
        foreach ((string place, string what) in hollow.OrderBy(h => h.Place, StringComparer.Ordinal))
            Console.WriteLine($"{place}: {what}");
        Console.WriteLine($"{hollow.Count} faults in the code");
        return faults.Count + hollow.Count == 0 ? 0 : 1;
    }
}
