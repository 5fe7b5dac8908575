namespace Yarv;

public sealed class PlayerStartParams : BaseEventParams
{
    /// <summary>Who comes back stands on the ground below; otherwise he hangs in the air.</summary>
    public bool IsOnGround = true;

    /// <summary>Older records have only the first flag. It tells the same.</summary>
    protected internal override void Pass(ParamLists lists) => lists.Next(ref IsOnGround).Next(ref IsOnGround);
}
