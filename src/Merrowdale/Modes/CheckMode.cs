using Lantern;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Reads every template and animation and names what is wrong, with file and line.</summary>
internal static class CheckMode
{
    internal static int Run()
    {
        GameContent.OpenRules(Assets.Folder);
        List<TemplateException> faults = [.. Templates.CheckAll(), .. AnimatorController.CheckAll(GameContent.AnimationFolder)];
        faults.ForEach(f => Console.Error.WriteLine(f.Message));
        Console.WriteLine($"{faults.Count} faults in templates and animations");
        return faults.Count == 0 ? 0 : 1;
    }
}
