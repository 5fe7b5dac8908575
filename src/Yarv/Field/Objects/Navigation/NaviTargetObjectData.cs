using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A spot where a target stands.</summary>
public sealed class NaviTargetObjectData
{
    /// <summary>0 for every quest.</summary>
    [Stored] public int QuestId;

    /// <summary>0 if it doesn't matter which fields are open.</summary>
    [Stored] public int FieldId;

    [Stored] public Vector3 Position;

    /// <param name="openFields">Null if all are.</param>
    public bool Suits(int questId, ICollection<int>? openFields) =>
        (QuestId == 0 || QuestId == questId) && (FieldId == 0 || openFields is null || openFields.Contains(FieldId));
}
