using System.Numerics;
using Lantern;
using Tolvane.UI;

namespace Tolvane.Merrowdale.View;

/// <summary>Lets a bear say a line when the player taps it. A second tap on a gardener opens the gardener's card.</summary>
internal static class BearTalk
{
    private const float ShortestSec = 3;
    private const int MostLines = 4;

    private static readonly string[] kinds = ["Staff", "Guest", "Avatar", "Boost"];

    private static long lastSpeaker;
    private static double lastUntil;
    private static int lines;

    internal static void Tap(GardenLogicContext context, Unit unit)
    {
        if (context.View?.GetSubView<UnitsSubView>()?.GetUnitView(unit.instanceId) is not { } view)
            return;
        bool isAgain = unit.instanceId == lastSpeaker && Clock.Time < lastUntil;
        (lastSpeaker, lastUntil) = (unit.instanceId, Clock.Time + ShortestSec);
        if (isAgain && unit.Template is StaffUnitTemplate)
            GardenerCard.Open(context.Game, context.View, unit.roomTemplateId!);
        else if (unit.unitState is UnitStateWaitForCrop wish && CropTemplate.GetCropById(wish.orders[0].cropTemplateId) is { } crop)
            Say(context.View, view, new StringParamLoc("Guest/Wish", unit.Template!.name, crop.name, FloorNames.Of(crop.templateId)));
        else
            Answer(context.View, view);
    }

    /// <summary>Shows a unit's words of farewell in a speech bubble.</summary>
    internal static void SayGoodbye(GardenLogicContext context, Unit unit, string term)
    {
        if (context.View?.GetSubView<UnitsSubView>()?.GetUnitView(unit.instanceId) is not { } view)
            return;
        string line = CommonUtil.LString(term);
        float sec = ReadingTime.Of(line, ShortestSec);
        SpeechLabel.ShowInTurn(context.View, view, line, sec);
        // Leave later after a long line, so that the bubble isn't left alone.
        view.SpeaksAt += sec - ShortestSec;
    }

    internal static void Answer(BaseGameView gameView, UnitView view)
    {
        if (view.Unit is { } unit && LineOf(unit) is { } line)
            Say(gameView, view, line);
        else
            GardenEffects.Play(gameView, GardenEffects.Hearts, view.Transform.Position + new Vector3(0, 0.8f, 0));
    }

    /// <summary>
    /// Returns the unit's next line. Guests without lines of their own use general ones; for other units without lines, the result is null.
    /// </summary>
    private static string? LineOf(Unit unit)
    {
        string name = kinds.Aggregate(unit.templateId, static (id, kind) => id.Replace(kind + "UnitTemplate", ""));
        return NextLine(name) ?? (unit.Template is BearGuestUnitTemplate ? NextLine("Guest") : null);
    }

    /// <summary>Returns the next line of a character, whose lines take turns; null if it has none.</summary>
    private static string? NextLine(string name)
    {
        lines++;
        for (int count = MostLines; count > 0; count--)
            if (TermTable.Find($"Talk/{name}/{count}") != null)
                return TermTable.Find($"Talk/{name}/{lines % count + 1}");
        return null;
    }

    private static void Say(BaseGameView gameView, UnitView view, string line)
    {
        float sec = ReadingTime.Of(line, ShortestSec);
        lastUntil = Clock.Time + sec;
        SpeechLabel.Show(gameView, view, line, sec);
        Tween.Punch(view.Transform, 0.06f, 0.3f);
    }
}
