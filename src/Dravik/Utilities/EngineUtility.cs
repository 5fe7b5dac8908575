using System;
using System.Collections;
using System.IO;
using System.Net.Http;
using System.Numerics;
using Engine;
using Random = Engine.Random;

namespace Dravik;

public static partial class EngineUtility
{
    /// <summary>Without a name the object has that of the component's class.</summary>
    public static T CreateObject<T>(string? name = null) where T : Component, new() =>
        new SceneObject(string.IsNullOrEmpty(name) ? typeof(T).Name : name).Add<T>();

    public static void SetLayerInChildren(Transform transform, int layer) => transform.Object.SetLayer(layer, children: true);

    public static void SetLayerInChildren(Transform transform, string layer) => SetLayerInChildren(transform, Layers.Id(layer));

    /// <summary>
    /// The first of that name in the tree, its root included; each branch is searched to its end before the next. "Root/j_head" is the way there.
    /// </summary>
    public static Transform? SearchTransform(Transform? root, string? name)
    {
        if (root == null || string.IsNullOrEmpty(name))
            return null;
        if (name.Contains('/'))
            return root.Object.Find(name).Alive() is { } found ? found.Transform : null;
        if (root.Name == name)
            return root;
        foreach (var child in root.Children)
            if (SearchTransform(child, name) is { } below)
                return below;
        return null;
    }

    public static void SafeDestroy(SceneObject? target) => EngineObject.Destroy(target);

    /// <summary>Destroys the whole object that carries the component.</summary>
    public static void SafeDestroy(Component? target)
    {
        if (target != null)
            EngineObject.Destroy(target.Object);
    }

    /// <summary>The one that is there, or a new one.</summary>
    public static MeshRenderer AddMeshRenderer(SceneObject target) =>
        target.Get<MeshRenderer>() is { } present ? present : target.Add<MeshRenderer>();

    /// <summary>Up to "(Clone)", which every copy has in its name.</summary>
    public static string GetNameWithoutClone(string? name) => Before(name, "(Clone)");

    /// <summary>Up to a number in parentheses after a blank.</summary>
    public static string GetNameWithoutLastIndexes(string? name) => Before(name, " (");

    /// <summary>Without the first part in parentheses and then without blanks.</summary>
    public static string GetNameWithoutScope(string name)
    {
        var (from, to) = (name.IndexOf('('), name.IndexOf(')'));
        return from < 0 || to < from ? name : name.Remove(from, to + 1 - from).Replace(" ", "");
    }

    /// <summary>Frees all that nobody holds, at the cost of a long frame. Assets may follow a little later.</summary>
    public static void GCCollect()
    {
        CollectGarbage();
        Assets.UnloadUnused();
        CollectGarbage();
    }

    /// <summary>Steps that do the same and end when the assets are gone.</summary>
    public static IEnumerator GCCollectSync()
    {
        CollectGarbage();
        yield return Assets.UnloadUnused();
        CollectGarbage();
    }

    public static Quaternion LookRotation(Vector3 forward) => Rotations.Look(forward, Vector3.UnitY);

    /// <param name="minRatio">Smallest cosine of the angle between the two, which have length 1.</param>
    public static bool IsMatchAngle(Vector2 a, Vector2 b, float minRatio) => Vector2.Dot(a, b) >= minRatio;

    /// <summary>Degrees from one direction of length 1 to another, positive counter-clockwise.</summary>
    public static float AngleNormalized(Vector2 from, Vector2 to)
    {
        var angle = MathF.Acos(System.Math.Clamp(Vector2.Dot(from, to), -1, 1)) * 180 / MathF.PI;
        return from.X * to.Y - from.Y * to.X < 0 ? -angle : angle;
    }

    public static Vector3 CreateRandomVector3(float minX, float maxX, float minY, float maxY, float minZ, float maxZ) =>
        new(Random.Float(minX, maxX), Random.Float(minY, maxY), Random.Float(minZ, maxZ));

    /// <summary>The point that three planes share. It is not finite where they have none.</summary>
    public static Vector3 Plane3Intersect(Plane p1, Plane p2, Plane p3)
    {
        var cross = Vector3.Cross(p2.Normal, p3.Normal);
        var sum = cross * p1.D + Vector3.Cross(p3.Normal, p1.Normal) * p2.D + Vector3.Cross(p1.Normal, p2.Normal) * p3.D;
        return -sum / Vector3.Dot(p1.Normal, cross);
    }

    /// <summary>The alpha of a picture as grey.</summary>
    public static Texture? GenerateMaskTexture(Texture? source)
    {
        if (source == null)
            return null;
        var pixels = source.Pixels.ToArray();
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = new Color32(pixels[i].A, pixels[i].A, pixels[i].A);
        return new Texture(source.Name, source.Width, source.Height, pixels);
    }

    /// <summary>What an element covers of the screen, in pixels from its upper left corner, y down.</summary>
    public static Rect GetScreenRectFromRectTransform(RectTransform element, Canvas canvas)
    {
        var camera = canvas.Camera != null ? canvas.Camera! : Camera.Main!;
        Span<Vector3> corners = stackalloc Vector3[4];
        element.WorldCorners(corners);
        var (upperLeft, lowerRight) = (camera.WorldToScreen(corners[1]), camera.WorldToScreen(corners[3]));
        return new Rect(upperLeft.X, Screen.Height - upperLeft.Y, lowerRight.X - upperLeft.X, upperLeft.Y - lowerRight.Y);
    }

    /// <summary>Steps that call after some seconds of game time.</summary>
    public static IEnumerator DelayFunc(Action? func, float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        func?.Invoke();
    }

    /// <summary>Steps that copy a file from an address or a path. A failed download writes nothing and raises its error.</summary>
    public static IEnumerator DownloadFileByWWW(string source, string destination)
    {
        if (!source.Contains("://"))
        {
            File.Copy(source, destination, overwrite: true);
            yield break;
        }

        using var client = new HttpClient();
        var request = client.GetByteArrayAsync(source);
        while (!request.IsCompleted)
            yield return null;
        File.WriteAllBytes(destination, request.GetAwaiter().GetResult());
    }

    static void CollectGarbage()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect();
    }

    static string Before(string? name, string part)
    {
        if (string.IsNullOrEmpty(name))
            return "";
        var index = name.IndexOf(part, StringComparison.Ordinal);
        return index < 0 ? name : name[..index];
    }
}
