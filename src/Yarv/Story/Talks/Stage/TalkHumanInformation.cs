namespace Yarv;

/// <summary>Who stands at a place of a talk's stage, or will. The place counts as taken either way.</summary>
public sealed class TalkHumanInformation(int characterBaseId)
{
    public int CharacterBaseId => characterBaseId;

    /// <summary>Null until he has been built.</summary>
    public Character? Chara { get; internal set; }

    internal CharacterBuildEntry? Entry { get; set; }

    public void SetSortingOrder(int orderId)
    {
        if (Chara != null)
            Chara!.SetSortingOrder(orderId);
    }
}
