using Dravik;
using Engine;

namespace Yarv;

/// <summary>Objects that talks bring with them, by the path of their file.</summary>
static class TalkObjects
{
    /// <summary>A bundle is called like its only file, in small letters and without its ending.</summary>
    public static AssetBundleLoading Load(AssetHolder<SceneObject> template, string path) =>
        template.Load(System.IO.Path.ChangeExtension(path, null).ToLowerInvariant(), System.IO.Path.GetFileName(path));
}
