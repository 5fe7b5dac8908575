using Engine;

namespace Yarv;

/// <summary>Makes a character an inhabitant of the field, with a balloon when it has a quest.</summary>
public sealed class NpcData : Component
{
    /// <summary>The number of its place in the field.</summary>
    public int NpcId { get; set; }

    public int FieldId { get; set; }

    /// <summary>Null until it is loaded.</summary>
    public NPCQuestBalloon? QuestBalloon { get; set; }

    protected override void OnDestroyed()
    {
        if (QuestBalloon != null)
            Destroy(QuestBalloon!.Object);
    }
}
