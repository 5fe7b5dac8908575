/*
 * Builds the managers that panel tests rely on and offers helpers for templates and the back key.
 * The constructor sets the credentials before the asset manager starts, and gives UIManager its
 * two canvases. Dispose takes down the base first and the shipped bundles after it.
 */
using System;
using Dravik;
using Yarv.Networking;

namespace Yarv.Tests;

/// <summary>A game with its panel manager, and templates that load as if they had been downloaded.</summary>
public abstract class PanelTest : ServiceTest
{
    /// <summary>
    /// Field initializers run before the base constructor, so the bundles exist before any setup.
    /// </summary>
    readonly ShippedBundles shipped = new();

    protected PanelTest()
    {
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        InputManager.CreateObject();
        ScreenTransitionManager.CreateObject();
        UI = UIManager.CreateObject();
        (UI.MainCanvas, UI.SystemCanvas) = (new SceneObject("Main").Add<Canvas>(), new SceneObject("System").Add<Canvas>());
        EventManager.CreateObject();
    }

    protected UIManager UI { get; }

    public override void Dispose()
    {
        base.Dispose();
        shipped.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static SceneObject Template<T>(string name, Action<T>? fill = null) where T : Component, new()
    {
        var template = SceneObject.Template(name);
        template.MakeRect();
        var panel = template.Add<T>();
        // Values set here belong to the template, so panels made from it start with them.
        fill?.Invoke(panel);
        return template;
    }

    /// <summary>Ships a template under the name by which the game asks for it.</summary>
    protected static void Store(string name, SceneObject template) => ShippedBundles.Add(AssetPath.UI.TemplateOf(name), template);

    protected static T Part<T>(Component parent) where T : Component, new() => new SceneObject(typeof(T).Name, parent.Transform).Add<T>();

    protected static void PressBack()
    {
        // The key is held for two frames and then let go for one, so that the next call counts as
        // a new press.
        Input.BackHeld = true;
        Frames(2);
        Input.BackHeld = false;
        Frame();
    }
}
