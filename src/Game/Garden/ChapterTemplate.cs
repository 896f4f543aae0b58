namespace Tolvane.Merrowdale.Template;

/// <summary>A chapter of the story: a sequence of gardens.</summary>
public class ChapterTemplate : Template
{
    public StringParamLoc name;
    [Refers(typeof(GardenTemplateModel))] public string[] gardenTemplateIds = [];

    private string[]? gardenTemplateIdsCached_;

    /// <summary>
    /// The gardens of the chapter that the player goes through: normally all. If "big levels" are turned on in the configuration, only the
    /// last.
    /// </summary>
    private string[] PlayedGardens =>
        gardenTemplateIdsCached_ ??= ConfigUtil.IsRetention1_BigLvls() ? gardenTemplateIds[^1..] : gardenTemplateIds;

    /// <summary>The loaded chapters. Throws during an export, because exported files must not depend on loaded data.</summary>
    private static ChapterTemplateModel Loaded => ExporterUtil.IsExporter()
        ? throw new InvalidOperationException("There are no chapters during an export")
        : LoadedData.Get<ChapterTemplateModel>();

    public static int ChapterCount() => Loaded.All.Count;

    /// <summary>Returns the chapter with this index. Chapters repeat: after the last one comes the first again.</summary>
    public static ChapterTemplate? GetChapterByIndex(int mainChapter) => Loaded.GetByChapterIndex(mainChapter);

    /// <summary>Whether the gardens of the given chapter are by night: they are on every second journey through the chapters.</summary>
    public static bool IsByNight(int mainChapter) => mainChapter / ChapterCount() % 2 == 1;

    /// <summary>Returns the name of a place as it is called in the given chapter: with "by night" if it is night there.</summary>
    public static StringParamLoc NameIn(int mainChapter, StringParamLoc name) =>
        IsByNight(mainChapter) ? new StringParamLoc("Prestige/ByNight", name) : name;

    /// <summary>
    /// Returns the chapter and sub-chapter of the previous garden. A sub-chapter is a garden's index in <see cref="PlayedGardens"/>.
    /// </summary>
    public static void GetLastChapter(int mainChapter, int subChapter, out int lastMainChap, out int lastSubChap)
    {
        (lastMainChap, lastSubChap) = (mainChapter, subChapter - 1);
        if (lastSubChap < 0)
            (lastMainChap, lastSubChap) = (mainChapter - 1, (GetChapterByIndex(mainChapter - 1)?.GetNumSubChaps() ?? 0) - 1);
    }

    public int GetNumSubChaps() => PlayedGardens.Length;

    public string? GetSubChapterByIndex(int i) => ArrayUtil.IsValidIndex(i, PlayedGardens.Length) ? PlayedGardens[i] : null;

    public int GetGardenTemplateIndex(string gardenTemplateId) => Array.IndexOf(PlayedGardens, gardenTemplateId);
}

public class ChapterTemplateModel() : TemplateListModel<ChapterTemplate>(static t => t.templateId)
{
    private Dictionary<string, (int Main, int Sub)>? chaptersByGarden;

    public ChapterTemplate? GetByChapterIndex(int index) => index < 0 || All.Count == 0 ? null : All[index % All.Count];

    public void GetChaptersByGardenTemplateId(string gardenTemplateId, out int mainChap, out int subChap) =>
        (mainChap, subChap) = (chaptersByGarden ??= FindGardens()).GetValueOrDefault(gardenTemplateId, (-1, -1));

    private Dictionary<string, (int, int)> FindGardens()
    {
        var found = new Dictionary<string, (int, int)>();
        for (int main = 0; main < All.Count; main++)
            for (int sub = 0; sub < All[main].GetNumSubChaps(); sub++)
                found.Add(All[main].GetSubChapterByIndex(sub)!, (main, sub));
        return found;
    }
}
