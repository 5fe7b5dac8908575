using System;
using System.Reflection;

namespace Yarv;

/// <summary>Names the template from which a panel is made. The game asks for the panel by its class alone.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class TemplateAttribute(string path) : Attribute
{
    /// <summary>Below the folder of all templates, such as "Shop/PanelShop".</summary>
    public string Path => path;

    public static string PathOf<T>() where T : PanelBase => Of<T>.Path;

    /// <summary>Null for a panel that is no screen of its own.</summary>
    public static string? Find(Type panel) => panel.GetCustomAttribute<TemplateAttribute>()?.Path;

    static class Of<T>
    {
        public static readonly string Path = Find(typeof(T)) ?? throw new InvalidOperationException($"{typeof(T).Name} needs a [Template], or nobody finds its template.");
    }
}
