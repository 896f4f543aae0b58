using System.Numerics;

namespace Tolvane.Merrowdale.Model;

/// <summary>An object of the game that is defined by a template.</summary>
public abstract class TemplateObject
{
    public string templateId = "";

    public virtual string GetTemplateId() => templateId;
}

/// <summary>One of several objects with the same template, with its position in a room.</summary>
public abstract class InstancedTemplateObject : TemplateObject
{
    private string? instanceIdString_;

    public long instanceId;
    public string roomTemplateId = "";
    public Vector2 pos;

    public virtual string? GetInstanceId()
    {
        if (instanceIdString_ == null && instanceId > 0)
            instanceIdString_ = $"{GetType().Name}-{instanceId}";
        return instanceIdString_;
    }
}

/// <summary>Base class of managers that are stored in a save.</summary>
public abstract class AuxDataManager<T> where T : AuxDataManager<T>;
