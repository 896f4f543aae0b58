using System.Collections;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>The panel in which a piece of gear levels up by consuming spare ones.</summary>
public static class GearLevelUpViewExt
{
    private const float CountSec = 0.7f;

    public static void Initialize(GardenGame game, GardenGameView gameView, GearLevelUpView panel, long gid)
    {
        // The piece may have been consumed while the panel was open.
        if (panel.Gear == null || panel.GearTemplate == null)
            return;
        panel.gearInfo!.Initialize(game, gameView, gid);
        panel.gearScroller!.Initialize(game, gameView, gid, isInteractable: true, isDelayLoad: false);
        (panel.DisplayGearLvl, panel.DisplayXp) = (panel.Gear!.lvl, panel.Gear.xp);
        OnGearSelectChanged(game, gameView, panel);
    }

    /// <summary>
    /// Levels the piece up by consuming the selected gear. If that would take a pattern or a rarer piece, which are worth more, the player
    /// must confirm first.
    /// </summary>
    public static void OnLevelUpButtonClick(GardenGame game, GardenGameView gameView, GearLevelUpView panel)
    {
        if (panel.Gear is not { } gear)
            return;
        List<long> chosen = [.. panel.gearScroller!.SelectedGearIds];
        StringParamLoc[] warnings = [.. Warnings(game, panel.GearTemplate!, chosen)];
        if (warnings.Length > 0)
            Panel.Ask("Gear/Practise", StringParamLoc.Literal(string.Join('\n', warnings)), Request, isDestructive: true);
        else
            Request();

        void Request() => gameView.ViewEventGearLvlUpRequested?.Invoke(
            EventDataPool.instance.GetViewEventGearLvlUpRequestedData(gear.gid, chosen));
    }

    /// <summary>Says which valuable pieces would be consumed. Of several rarer ones, names the rarest.</summary>
    private static IEnumerable<StringParamLoc> Warnings(GardenGame game, GearTemplate target, List<long> chosen)
    {
        if (chosen.Exists(gid => game.gearManager.GetBlueprint(gid) != null))
            yield return "Gear/AskPattern";
        if (chosen.Select(gid => GearTemplate.GetById(game.gearManager.GetGear(gid)?.templateId)).MaxBy(static piece => piece?.rarity)
            is { } rarest && rarest.rarity > target.rarity)
            yield return new StringParamLoc("Gear/AskRarer", rarest.name);
    }

    /// <summary>Shows the resulting level before any gear is consumed.</summary>
    public static void OnGearSelectChanged(GardenGame game, GardenGameView gameView, GearLevelUpView panel)
    {
        List<long> chosen = panel.gearScroller!.SelectedGearIds;
        panel.GearTemplate!.CalcLvlUpResult(panel.Gear!.lvl, panel.Gear.xp, GearGardenAISubControllerExt.XpOf(game, chosen), out int lvl,
            out IdleNum xp);
        (panel.ResultGearLvl, panel.ResultXp) = (lvl, xp);
        panel.levelUpButton!.buttonState = chosen.Count > 0 ? ButtonState.Normal : ButtonState.Disabled;
        // At the highest level, lock the list: more gear would be consumed for nothing.
        bool isEnough = panel.GearTemplate.IsAtMaxLvl(lvl);
        panel.gearScroller.SetIsInteractable(!isEnough);
        panel.selectDescText?.Text = CommonUtil.LString(isEnough ? "Gear/Enough" : panel.gearScroller.GearIds.Count > 0
            ? "Gear/FeedText"
            : "Gear/NoSpare");
        panel.StopRoutine(panel.XpChangeCoroutine);
        panel.XpChangeCoroutine = panel.StartRoutine(Count(panel));
    }

    public static void OnModelEventGearLvlUp(GardenGame game, GardenGameView gameView, GearLevelUpView panel, ModelEventGearLvlUpData data)
    {
        panel.gearInfo!.Initialize(game, gameView, data.gid);
        if (data.newLvl > data.oldLvl)
            Tween.Punch(panel.gearInfo.Transform);
        panel.gearScroller!.SelectedGearIds.Clear();
        panel.gearScroller.Initialize(game, gameView, data.gid, isInteractable: true, isDelayLoad: false);
        OnGearSelectChanged(game, gameView, panel);
    }

    private static IEnumerator Count(GearLevelUpView panel)
    {
        double from = Progress(panel, panel.DisplayGearLvl, panel.DisplayXp), to = Progress(panel, panel.ResultGearLvl, panel.ResultXp);
        (panel.DisplayGearLvl, panel.DisplayXp) = (panel.ResultGearLvl, panel.ResultXp);
        for (float elapsed = 0; elapsed < CountSec && from != to; elapsed += Clock.UnscaledDelta)
        {
            Show(panel, from + (to - from) * Ease.OutQuad.At(elapsed / CountSec));
            yield return null;
        }
        Show(panel, to);
    }

    /// <summary>The level as a number whose fraction is the progress to the next level.</summary>
    private static double Progress(GearLevelUpView panel, int lvl, IdleNum xp) =>
        panel.GearTemplate!.IsAtMaxLvl(lvl) ? lvl : lvl + Math.Min(0.999, (double)(xp / panel.GearTemplate.GetXpToNextLvl(lvl)));

    private static void Show(GearLevelUpView panel, double progress)
    {
        int lvl = (int)progress;
        panel.xpBar!.UpdateValue((float)(panel.GearTemplate!.IsAtMaxLvl(lvl) ? 1 : progress - lvl));
        panel.levelText?.Text = new StringParamLoc("Common/LevelNum", lvl + 1);
        panel.primaryPerkText?.Text = GearTexts.Gold(panel.GearTemplate, lvl);
    }
}
