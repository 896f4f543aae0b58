namespace Tolvane.Merrowdale.Template;

/// <summary>A chapter of the story: gardens one after the other.</summary>
public class ChapterTemplate : Template
{
    public StringParamLoc name;
    [Refers(typeof(GardenTemplateModel))] public string[] gardenTemplateIds = [];

    private string[]? gardenTemplateIdsCached_;

    /// <summary>The gardens that are played; with big levels only the last of the chapter.</summary>
    private string[] PlayedGardens =>
        gardenTemplateIdsCached_ ??= ConfigUtil.IsRetention1_BigLvls() ? gardenTemplateIds[^1..] : gardenTemplateIds;

    /// <summary>What a tool writes must not depend on what is loaded.</summary>
    private static ChapterTemplateModel Loaded => ExporterUtil.IsExporter()
        ? throw new InvalidOperationException("There are no chapters during an export")
        : LoadedData.Get<ChapterTemplateModel>();

    public static int ChapterCount() => Loaded.All.Count;

    /// <summary>Chapters go on for ever: after the last comes the first again.</summary>
    public static ChapterTemplate? GetChapterByIndex(int mainChapter) => Loaded.GetByChapterIndex(mainChapter);

    /// <summary>The name of a place in that chapter. Who has seen all of them comes again by night.</summary>
    public static StringParamLoc NameIn(int mainChapter, StringParamLoc name) =>
        mainChapter < ChapterCount() ? name : new StringParamLoc("Prestige/ByNight", name);

    /// <summary>The sub-chapter before this one; the last of the chapter before when this is the first.</summary>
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
