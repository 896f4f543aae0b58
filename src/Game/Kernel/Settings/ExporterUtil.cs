namespace Tolvane;

/// <summary>Tells classes that a tool is making data from them, not a game playing with them.</summary>
public static class ExporterUtil
{
    private static bool m_isExporter;
    private static bool m_isBuildMachine;
    private static int m_exporterHash;

    public static bool IsExporter() => m_isExporter;

    /// <summary>The mark of the present export; it stays while the export goes on.</summary>
    public static int GetExportStartHash() => m_exporterHash;

    public static void SetIsExporter(bool isExporter)
    {
        if (isExporter && !m_isExporter)
            m_exporterHash = DateTime.Now.GetHashCode();
        m_isExporter = isExporter;
    }

    public static bool IsBuildMachine() => m_isBuildMachine;

    public static void SetIsBuildMachine(bool value) => m_isBuildMachine = value;
}

/// <summary>Data of subclasses is exported under the name of this class; of several such bases the highest priority wins.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TolExportBaseClassAttribute(int priority) : Attribute
{
    public int priority { get; } = priority;
}
