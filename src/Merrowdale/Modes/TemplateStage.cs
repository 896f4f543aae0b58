/*
 * Loads a template by name and puts a copy of it into the current scene together with a new
 * camera, adding a canvas if the template needs one; clearing the scene is left to the caller.
 */
using Lantern;
using Tolvane;

namespace Merrowdale.Modes;

/// <summary>Shows a single template: interface templates on a canvas, others in front of a camera.</summary>
internal static class TemplateStage
{
    internal static bool Show(string name)
    {
        // An unknown name returns before anything is added to the scene.
        if (Templates.Load(name) is not { } template)
            return false;
        MetaManager.ReadShippedTexts();
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.Clears, camera.ClearColor) = (true, new Color(0.66f, 0.8f, 0.78f));
        // A template with its own canvas, or without a RectTransform, can stand alone; the rest
        // need a parent canvas.
        if (template.RectTransform == null || template.GetComponent<Canvas>() != null)
        {
            GameObject.Instantiate(template);
            return true;
        }
        var canvas = new GameObject("Stage", isRect: true);
        canvas.AddComponent<Canvas>();
        GameObject.Instantiate(template, canvas.Transform);
        return true;
    }
}
