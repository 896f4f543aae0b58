namespace Tolvane.Merrowdale.Template;

/// <summary>A chapter of the story: a sequence of gardens.</summary>
public class ChapterTemplate : Template
{
    public StringParamLoc name;
    [Refers(typeof(GardenTemplateModel))] public string[] gardenTemplateIds = [];

    private string[]? gardenTemplateIdsCached_;

    /// <summary>The gardens that the player gets. If the configuration sets big levels, only the last one of the chapter.</summary>
    private string[] PlayedGardens =>
        gardenTemplateIdsCached_ ??= ConfigUtil.IsRetention1_BigLvls() ? gardenTemplateIds[^1..] : gardenTemplateIds;

    /// <summary>Throws during an export: what a tool writes must not depend on loaded data.</summary>
    private static ChapterTemplateModel Loaded => ExporterUtil.IsExporter()
        ? throw new InvalidOperationException("There are no chapters during an export")
        : LoadedData.Get<ChapterTemplateModel>();

    public static int ChapterCount() => Loaded.All.Count;

    /// <summary>Chapters repeat: after the last one comes the first again.</summary>
    public static ChapterTemplate? GetChapterByIndex(int mainChapter) => Loaded.GetByChapterIndex(mainChapter);

    /// <summary>The name of a place in that chapter. When the chapters repeat, the name says that it is night.</summary>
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
