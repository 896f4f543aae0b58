namespace Tolvane.Merrowdale.Template;

/// <summary>A chapter of the story: gardens one after the other.</summary>
public class ChapterTemplate : Template
{
    public StringParamLoc name;
    public string[] gardenTemplateIds = [];

    public static int ChapterCount() => StaticData.Get<ChapterTemplateModel>().All.Count;

    /// <summary>Chapters go on for ever: after the last comes the first again.</summary>
    public static ChapterTemplate? GetChapterByIndex(int mainChapter) => StaticData.Get<ChapterTemplateModel>().GetByChapterIndex(mainChapter);

    /// <summary>The sub-chapter before this one; the last of the chapter before when this is the first.</summary>
    public static void GetLastChapter(int mainChapter, int subChapter, out int lastMainChap, out int lastSubChap)
    {
        (lastMainChap, lastSubChap) = (mainChapter, subChapter - 1);
        if (lastSubChap < 0)
            (lastMainChap, lastSubChap) = (mainChapter - 1, (GetChapterByIndex(mainChapter - 1)?.GetNumSubChaps() ?? 0) - 1);
    }

    public int GetNumSubChaps() => gardenTemplateIds.Length;

    public string? GetSubChapterByIndex(int i) => ArrayUtil.IsValidIndex(i, gardenTemplateIds.Length) ? gardenTemplateIds[i] : null;

    public int GetGardenTemplateIndex(string gardenTemplateId) => Array.IndexOf(gardenTemplateIds, gardenTemplateId);
}

public class ChapterTemplateModel() : TemplateListModel<ChapterTemplate>(static t => t.templateId)
{
    public ChapterTemplate? GetByChapterIndex(int index) => index < 0 || All.Count == 0 ? null : All[index % All.Count];

    public void GetChaptersByGardenTemplateId(string gardenTemplateId, out int mainChap, out int subChap)
    {
        for (mainChap = 0; mainChap < All.Count; mainChap++)
            if ((subChap = All[mainChap].GetGardenTemplateIndex(gardenTemplateId)) >= 0)
                return;
        mainChap = subChap = -1;
    }
}
