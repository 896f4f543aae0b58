/*
 * Builds a task's localized description from its type and target.
 */
namespace Tolvane.Merrowdale.Model;

public static class BPTaskExt
{
    public static StringParamLoc GetDescription(this BPTask task) => new("SeasonTask/" + task.taskType, task.target);
}
