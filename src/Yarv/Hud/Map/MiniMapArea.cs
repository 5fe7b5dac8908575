using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A quest's cursor once more, on the map: it stands where the quest goes on, or at the map's edge on the way there.</summary>
public sealed class MiniMapArea : CacheableObject
{
    /// <summary>Nearer to the middle of the map, in canvas units, the player needs no sign any more.</summary>
    const float Near = 40;

    const double PopTime = 0.25;

    [Stored] public Image IconBg;
    [Stored] public Image IconMark;

    /// <summary>Where it may stand, from the middle of the map.</summary>
    [Stored] public Rect Room;

    Tween? popMark;
    bool isMarkPopped = true;

    /// <summary>Null while it is not in use.</summary>
    public QuestCursor? QuestCursor { get; private set; }

    public void Setup(QuestCursor cursor)
    {
        QuestCursor = cursor;
        Transform.LocalScale = Vector3.One;
        if (QuestManager.Navigation() is { } navigation && cursor.QuestModel is { } quest)
            (IconBg.Sprite, IconMark.Sprite) = (navigation.GetCursorIconFrame(quest), navigation.GetCursorIcon(quest));
    }

    public override void FinalForCache()
    {
        QuestCursor = null;
        base.FinalForCache();
    }

    /// <inheritdoc cref="MiniMapIcon.Follow"/>
    internal void Follow(Vector2 centre, float scale)
    {
        if (QuestCursor == null || QuestCursor.Target == null)
        {
            Pop(false);
            return;
        }

        var way = (QuestCursor.Target.GetPosition2D() - centre) * scale;
        ((RectTransform)Transform).AnchoredPosition = Vector2.Clamp(way, Room.Min, Room.Max);
        Pop(QuestCursor.IsView && way.Length() >= Near);
    }

    void Pop(bool isShown)
    {
        if (isShown == isMarkPopped)
            return;
        isMarkPopped = isShown;
        popMark?.Kill();
        popMark = IconBg.Transform.ScaleTo(isShown ? 1 : 0, PopTime);
    }
}
