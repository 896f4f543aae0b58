using Lantern;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Reads every template, animation and text and names what is wrong, with file and line.</summary>
internal static class CheckMode
{
    internal static int Run()
    {
        GameContent.OpenRules(Assets.Folder);
        List<TemplateException> faults = [.. Templates.CheckAll(), .. AnimatorController.CheckAll(GameContent.AnimationFolder), .. TextCheck.Run()];
        faults.ForEach(f => Console.Error.WriteLine(f.Message));
        Console.WriteLine($"{faults.Count} faults in templates, animations and texts");
        return faults.Count == 0 ? 0 : 1;
    }
}
