using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player hasn't seen an event yet, or has. Until the server has answered, neither is so.</summary>
public sealed class CheckVistrelHistoryFlag : Condition
{
    [Stored] public int EventId;

    /// <summary>The player has to have seen it.</summary>
    [Stored] public bool CheckPlayVistrel;

    bool result;

    public override bool Validate() => result;

    protected override void OnEnter()
    {
        result = false;
        EventManager.I.CheckNotPlayVistrel(EventId, isNew => result = isNew != CheckPlayVistrel);
    }
}
